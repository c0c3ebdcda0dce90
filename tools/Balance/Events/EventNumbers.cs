using Game;
using Robot;

namespace Balance;

/// <summary>
/// What the level of an event costs and earns. Each business earns six times what the one before it does, and costs so much more that
/// the next one opens at its hour.
/// </summary>
/// <param name="Paces">How much dearer everything at each business has to be besides. The robot finds them.</param>
/// <param name="PassIncome">How much a player has earned when he is meant to reach each step of the event's pass. The robot finds it, too.</param>
sealed record EventNumbers(EventTarget Target, IReadOnlyList<double> Paces, IReadOnlyList<double> PassIncome)
{
    public const int Cap = 75, Service = 5, FirstProfit = 5, Growth = 6;

    /// <summary>The next business is due when the last one has reached this level.</summary>
    const int NextOpens = 47;

    /// <summary>
    /// What the next business costs, as a number of upgrades of the last one at that moment. It makes a quarter of what is earned between the
    /// two.
    /// </summary>
    const double Opening = 5;

    public static readonly int[] Stages = [1, 10, 25, 50], StarLevels = [10, 25, 50, 75], StarFactors = [1, 2, 3, 2];

    /// <summary>The prices of a business that earns five for a car.</summary>
    public static PriceCurve Prices { get; } = PriceCurve.Through((1, 6), (25, 2400), .12);

    public IEnumerable<double> PriceFactors => Paces.Select((pace, station) => double.Parse((pace * Math.Pow(Growth, station)).ToString("G4")));

    public IEnumerable<double> ProfitSteps => Paces.Select((_, station) => FirstProfit * Math.Pow(Growth, station));

    public double GetPrice(int station, int level) => Readable(Prices[level] * PriceFactors.ElementAt(station));

    public double GetOpeningPrice(int station) => station == 0 ? Readable(1.5 * GetPrice(0, 1)) : Readable(Opening * GetPrice(station - 1, NextOpens));

    /// <summary>The money at the start: enough for the first business and three upgrades.</summary>
    public double StartMoney => Math.Ceiling(GetOpeningPrice(0) + Enumerable.Range(1, 3).Sum(level => GetPrice(0, level)));

    /// <summary>
    /// How much a player has to earn for each step of the event's pass. The first step comes after some minutes: it takes the money at the
    /// start, and that of forty cars.
    /// </summary>
    public IEnumerable<double> PassSteps => PassIncome.Skip(1).Prepend(Readable(StartMoney + 40 * FirstProfit));

    /// <summary>The least that the investor pays. If it were the price of the second business, his first visit would open that at once.</summary>
    public double LeastInvestment => Readable(.1 * GetOpeningPrice(1));

    public static double Readable(double price) => DoubleConverter.GetRightRounded(price);
}
