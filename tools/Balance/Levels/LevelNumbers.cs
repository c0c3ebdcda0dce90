using Game;
using Robot;

namespace Balance;

/// <summary>All numbers of a level. They follow from its plan, its place in the campaign and its target.</summary>
sealed class LevelNumbers
{
    /// <summary>The stations' level at which the late prices take over from the early ones.</summary>
    public const int Border = 25;

    public static readonly int[] StarLevels = [10, 25, 50, 75, 100, 125, 150, 175, 200];

    /// <summary>By how much each star multiplies a station's income. The first number belongs to the moment at which the station opens.</summary>
    public static readonly int[] StarFactors = [1, 2, 2, 3, 2, 3, 2, 2, 2, 3];

    /// <summary>The share of all possible stars that a step asks for.</summary>
    const double StepShare = .85;

    /// <summary>What stations and landmarks cost, in seconds of the income at that moment.</summary>
    const double UnlockSeconds = 20, LandmarkSeconds = 60;

    /// <param name="lastPrice">What the last level of a station costs, in seconds of its income.</param>
    /// <param name="bend">How much the curve of the late prices bends.</param>
    LevelNumbers(LevelTarget target, double lastPrice, double bend)
    {
        var (plan, days) = (Campaign.Level(target.Number), Math.Max(1, target.Days));
        Target = target;
        Stations = [.. plan.Plots.Select(plot => plot.Business.Type)];
        Steps = [.. MakeSteps()];

        var border = (Border, 25 * Math.Pow(days, .75) * Yield(Border - 1));
        EarlyPrices = PriceCurve.Through((1, 10 * Math.Min(Math.Sqrt(days), 1.5) * Yield(1)), (10, 20 * Math.Sqrt(days) * Yield(9)), border);
        LatePrices = PriceCurve.Through(border, (target.Cap, lastPrice * Yield(target.Cap)), bend);
        Offers = [.. LevelOffers.Of(this, plan.Sections)];
        if (IsVeryFirst)
            FirstMinutes.Spread(this);
        Model = new(this);
    }

    public LevelTarget Target { get; }
    public IReadOnlyList<StationType> Stations { get; }
    public List<Step> Steps { get; }
    public PriceCurve EarlyPrices { get; }
    public PriceCurve LatePrices { get; }
    public List<Offer> Offers { get; }
    public LevelModel Model { get; }

    /// <summary>The level with the lessons.</summary>
    public bool IsVeryFirst => Target.Number == 0;

    /// <summary>The levels at which a station opens its places. The last one comes early enough to earn something with it.</summary>
    public int[] Stages => [1, 25, 50, Math.Min(100, Target.Cap - 25)];

    /// <summary>The level at which stations are renovated; 0 on levels without renovations.</summary>
    public int RenovationLevel => Target.Index < 3 ? 0 : 50;

    /// <summary>How many of a station's first levels are cheaper: some on the second level, for players who have only just met managers.</summary>
    public int SoftLevels => Target.Index == 1 ? 20 : 0;

    /// <summary>What the first worker costs. It is the cheapest thing of the level, as nothing earns without him.</summary>
    public double FirstWorker => Math.Round(.8 * GetUpgradePrice(1));

    /// <summary>Enough for the first station, its worker and three upgrades.</summary>
    /// <param name="priceFactor">By how much all prices of the level are multiplied, but nothing that it pays.</param>
    public double GetStartMoney(double priceFactor = 1)
    {
        var managers = AskedManagers.GetCoefficient(Target.Number, 0, renovated: false);
        double[] prices = [GetUnlockPrice(0, 0), FirstWorker, .. Enumerable.Range(1, 3).Select(level => GetExactPrice(level) * managers)];
        var needed = prices.Sum(price => Readable(price * priceFactor));
        var lastDigit = Math.Pow(10, Math.Max(0, Math.Floor(Math.Log10(needed)) - 2));
        return Math.Ceiling(needed / lastDigit) * lastDigit;
    }

    /// <summary>The first place has no landmark to put up. The others' can be had once the first station is half way.</summary>
    public double[] LandmarkPrices =>
        Target.Index == 0 ? [] : [Readable(LandmarkSeconds * Model.Moments.First(moment => 2 * moment.Levels[0] >= Target.Cap).Income)];

    /// <summary>
    /// Finds the prices with which the model needs so many seconds of income for the level, and the right share of them for the first half. The
    /// last price decides on the whole time, and the bend of the late prices on how it is spread.
    /// </summary>
    public static LevelNumbers Find(LevelTarget target, double seconds)
    {
        return Bent(Bisection.Find(.02, .15, bend => Bent(bend) is var level && level.Model.FirstHalfShare > level.Target.FirstHalf, steps: 9));

        LevelNumbers Bent(double bend) =>
            new(target, Bisection.Find(5, 10_000, price => new LevelNumbers(target, price, bend).Model.Time < seconds, steps: 14), bend);
    }

    /// <summary>Amounts are shown with three digits.</summary>
    public static double Readable(double price) => DoubleConverter.GetRightRounded(price);

    public double GetUpgradePrice(int level, double managers = 1) => Readable(GetExactPrice(level) * managers);

    public double GetUnlockPrice(int station, double income) =>
        station == 0 ? Readable(1.5 * GetUpgradePrice(1))
        : IsVeryFirst ? FirstMinutes.GetPriceAt(this, FirstMinutes.Openings[station])
        : Readable(UnlockSeconds * income);

    /// <summary>
    /// Seconds that a service takes. On the very first level it is short. Later services are slow enough to keep four workers busy: with quick
    /// ones, the driveway would be the limit.
    /// </summary>
    public double GetServiceTime(int station) => IsVeryFirst ? 5 : station == 0 ? 10 : 20;

    /// <summary>A worker earns the same at every business of a level, however long he takes for a car.</summary>
    public double GetProfitStep(int station) => GetServiceTime(station) * Math.Pow(3, Target.Index);

    /// <summary>What one service earns.</summary>
    public double GetProfit(int station, int level) =>
        GetProfitStep(station) * level * StarFactors.Take(1 + StarLevels.Count(star => star <= level)).Aggregate((all, factor) => all * factor);

    public double GetSoftness(int level) => level >= SoftLevels ? 1 : double.Lerp(.5, 1, (level - 1.0) / (SoftLevels - 1));

    /// <summary>The game rounds a price once, after all factors. Whoever multiplies a rounded one may be a step beside it.</summary>
    double GetExactPrice(int level) => (level < Border ? EarlyPrices : LatePrices)[level] * GetSoftness(level);

    /// <summary>Money that a station earns in a second with all its workers.</summary>
    double Yield(int level) => GetProfit(0, level) * Stages.Count(stage => stage <= level) / GetServiceTime(0);

    /// <summary>Each star level is a step, and each step opens a station. From the second level on, the first step opens two.</summary>
    IEnumerable<Step> MakeSteps()
    {
        var stations = new Queue<int>(Enumerable.Range(0, Stations.Count));
        foreach (var (step, cap) in StarLevels.Where(star => star <= Target.Cap).Index())
        {
            var possibleStars = (Stations.Count - stations.Count) * step;
            var opened = Math.Min(stations.Count, step == 0 && Target.Index > 0 ? 2 : 1);
            yield return new(cap, (int)Math.Round(StepShare * possibleStars, MidpointRounding.AwayFromZero),
                [.. Enumerable.Range(0, opened).Select(_ => stations.Dequeue())]);
        }
    }
}

/// <summary>A step of the level: the stars that it takes, the highest level of stations from then on, and the stations that can be opened.</summary>
sealed record Step(int MaxLevel, int Stars, int[] Stations);
