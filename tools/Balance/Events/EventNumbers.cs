using Game;
using Robot;

namespace Balance;

/// <summary>
/// What the level of an event costs and earns. Each business earns six times what the one before it does, and costs so much more that
/// the next one opens at its hour.
/// </summary>
/// <param name="Paces">How much dearer everything is for each business beyond that. The robot finds them.</param>
/// <param name="PassIncome">What a player has earned when he should reach each step of the event's pass. The robot finds it, too.</param>
sealed record EventNumbers(EventTarget Target, IReadOnlyList<double> Paces, IReadOnlyList<double> PassIncome)
{
    public const int Cap = 75, Service = 5, FirstProfit = 5, Growth = 6;

    /// <summary>The next business is due when the last one stands here.</summary>
    const int NextOpens = 47;

    /// <summary>What the next business costs, in levels of the last one at that moment: a quarter of what is earned between the two.</summary>
    const double Opening = 5;

    public static readonly int[] Stages = [1, 10, 25, 50], StarLevels = [10, 25, 50, 75], StarFactors = [1, 2, 3, 2];

    /// <summary>Of a business that earns five a car.</summary>
    public static PriceCurve Prices { get; } = PriceCurve.Through((1, 6), (25, 2400), .12);

    public IEnumerable<double> PriceFactors => Paces.Select((pace, station) => double.Parse((pace * Math.Pow(Growth, station)).ToString("G4")));

    public IEnumerable<double> ProfitSteps => Paces.Select((_, station) => FirstProfit * Math.Pow(Growth, station));

    public double GetPrice(int station, int level) => Readable(Prices[level] * PriceFactors.ElementAt(station));

    public double GetOpeningPrice(int station) => station == 0 ? Readable(1.5 * GetPrice(0, 1)) : Readable(Opening * GetPrice(station - 1, NextOpens));

    /// <summary>Enough for the first business and three upgrades.</summary>
    public double StartMoney => Math.Ceiling(GetOpeningPrice(0) + Enumerable.Range(1, 3).Sum(level => GetPrice(0, level)));

    /// <summary>What each step of the event's pass takes. The first comes after some minutes: what the player begins with counts, and then forty cars.</summary>
    public IEnumerable<double> PassSteps => PassIncome.Skip(1).Prepend(Readable(StartMoney + 40 * FirstProfit));

    /// <summary>What the investor pays at least. With the price of the second business, his first visit would open it at once.</summary>
    public double LeastInvestment => Readable(.1 * GetOpeningPrice(1));

    public static double Readable(double price) => DoubleConverter.GetRightRounded(price);
}
