using Game;
using Robot;

namespace Balance;

/// <summary>All numbers of a level. They follow from its plan, its place in the campaign and its target.</summary>
sealed class LevelNumbers
{
    public const double ServiceTime = 5, ChangeOfCars = 3;

    /// <summary>The part of all possible stars that a step asks for.</summary>
    const double StepShare = .85;

    /// <summary>The part of a level's time that the first half of its stations' levels takes. Quests pay for much of that half, so it feels shorter.</summary>
    const double FirstHalfShare = .3;

    const int Border = 25;
    public const double RenovationSeconds = 120;

    /// <summary>A further worker costs as much as so many levels of his station.</summary>
    const int WorkerUpgrades = 3;

    const int FirstRenovated = 3;
    const double SoftestPrice = .5;
    const int SoftLevels = 20;

    public static readonly int[] StarLevels = [10, 25, 50, 75, 100, 125, 150, 175, 200];
    public static readonly int[] Stages = [1, 25, 50, 100];

    /// <summary>The first belongs to the day on which a station opens.</summary>
    static readonly int[] StarFactors = [1, 2, 2, 3, 2, 3, 2, 2, 2, 3];

    readonly int _index;
    readonly LevelTarget _target;
    readonly PriceCurve _early, _late;

    /// <param name="lastPrice">Of the last level of a station, in seconds of its income.</param>
    /// <param name="bend">Of the late prices.</param>
    LevelNumbers(LevelTarget target, double lastPrice, double bend)
    {
        (_index, _target) = (target.Number % Campaign.Levels.Count, target);
        var plan = Campaign.Level(target.Number);
        Stations = [.. plan.Plots.Select(plot => plot.Business.Type)];
        Steps = [.. MakeSteps()];

        var days = target.Days;
        (int, double) first = (1, 10 * Math.Min(Math.Sqrt(days), 1.5) * Yield(1)), border = (Border, 25 * Math.Pow(days, .75) * Yield(Border - 1));
        _early = PriceCurve.Through(first, (10, 20 * Math.Sqrt(days) * Yield(9)), border);
        _late = PriceCurve.Through(border, (target.Cap, lastPrice * Yield(target.Cap)), bend);
        Offers = [.. MakeOffers(plan.Sections)];
        if (target.Number == 0)
            FirstMinutes.Spread(Offers, level => GetUpgradePrice(level, ManagerNumbers.GetCoefficient(0, 0, renovated: true)));
        UnlockPrices = new double[Stations.Count];
        Model = new LevelModel(this).Play();
    }

    public IReadOnlyList<StationType> Stations { get; }
    public List<(int MaxLevel, int Stars, int[] Stations)> Steps { get; }
    public List<Offer> Offers { get; }
    public double[] UnlockPrices { get; }
    public LevelModel Model { get; }

    QuestNumbers Quests => field ??= new(_target.Number, Stations, Model.Moments);

    /// <summary>Enough for the first station, its worker and three upgrades.</summary>
    public double StartMoney
    {
        get
        {
            var managers = ManagerNumbers.GetCoefficient(_target.Number, 0, renovated: false);
            var needed = GetUnlockPrice(0, 0) + FirstWorker + Enumerable.Range(1, 3).Sum(level => GetUpgradePrice(level, managers));
            // Three digits must be enough for it too.
            var money = needed;
            while (Readable(money) < needed)
                money *= 1.002;
            return Readable(money);
        }
    }

    /// <summary>The cheapest thing of the level: nothing earns without him.</summary>
    double FirstWorker => Math.Round(.8 * GetUpgradePrice(1));

    /// <summary>
    /// The last price decides how long a level takes, and the bend of the late prices how that time is spread. Both are closed
    /// in on until the model needs so many seconds of income, and the right share of them for the first half.
    /// </summary>
    public static LevelNumbers Find(LevelTarget target, double seconds)
    {
        return Bent(Bisection.Find(.02, .13, bend => Bent(bend).Model.FirstHalfShare > (target.Number == 0 ? FirstMinutes.FirstHalfShare : FirstHalfShare), steps: 9));

        LevelNumbers Bent(double bend) => new(target, Bisection.Find(5, 10_000, price => new LevelNumbers(target, price, bend).Model.Time < seconds, steps: 14), bend);
    }

    public double GetUpgradePrice(int level, double managers = 1) => Readable((level < Border ? _early[level] : _late[level]) * Softness(level) * managers);
    public double GetUnlockPrice(int station, double income) => Readable(station == 0 ? 1.5 * GetUpgradePrice(1) : 20 * income);

    /// <summary>How far the first station is when another one is meant to open, if the stars allow it earlier. It is priced for that moment.</summary>
    public int GetOpeningLevel(int station) => station switch
    {
        0 => 0,
        2 when _target.Number == 0 => FirstMinutes.ThirdStation,
        _ => 7,
    };

    /// <summary>0 on levels without renovations.</summary>
    public int RenovationLevel => _index < FirstRenovated ? 0 : 50;

    public int GetStarFactor(int level) => StarFactors[1 + Array.IndexOf(StarLevels, level)];

    /// <summary>What one service brings.</summary>
    public double GetProfit(int level) => ProfitStep * level * StarFactors.Take(1 + StarLevels.Count(star => star <= level)).Aggregate(1, (all, factor) => all * factor);

    /// <summary>Amounts are shown with three digits.</summary>
    public static double Readable(double price) => DoubleConverter.GetRightRounded(price);

    double ProfitStep => 5 * Math.Pow(3, _index);

    /// <summary>Money a second of a station with all its workers.</summary>
    double Yield(int level) => GetProfit(level) * Stages.Count(stage => stage <= level) / ServiceTime;

    /// <summary>On the second level, for players who have only just met managers.</summary>
    double Softness(int level) => _index == 1 ? double.Lerp(SoftestPrice, 1, Math.Clamp((level - 1) / (SoftLevels - 1.0), 0, 1)) : 1;

    IEnumerable<(int, int, int[])> MakeSteps()
    {
        var caps = StarLevels.Where(star => star <= _target.Cap).ToArray();
        var atOnce = _index == 0 ? 1 : 2;
        for (var i = 0; i < caps.Length; i++)
        {
            var before = Math.Min(atOnce + i - 1, Stations.Count);
            var stars = i == 0 ? 0 : (int)Math.Round(StepShare * before * i, MidpointRounding.AwayFromZero);
            yield return (caps[i], stars, i == 0 ? [.. Enumerable.Range(0, atOnce)] : atOnce + i - 1 < Stations.Count ? [atOnce + i - 1] : []);
        }
    }

    /// <summary>Saves know an upgrade by its place, so new ones go to the end.</summary>
    IEnumerable<Offer> MakeOffers(int sections)
    {
        for (var station = 0; station < Stations.Count; station++)
        {
            for (var i = 0; i < Stages.Length; i++)
                if (Stages[i] <= _target.Cap)
                {
                    yield return new(LevelUpgradeType.buy_station_employee, station, Stages[i], 8, i) { Price = i == 0 ? null : Readable(WorkerUpgrades * GetUpgradePrice(Stages[i])) };
                    yield return new(LevelUpgradeType.add_visitor, station, Stages[i], 15, i == 1 ? 2 : 1);
                }
            yield return new(LevelUpgradeType.change_st_profit, station, 15, 45, 2);
            // The first station gets its speed at once, so that there is something to look forward to before the first star.
            yield return new(LevelUpgradeType.change_st_speed, station, station == 0 ? 5 : Math.Min(36 + 14 * station, _target.Cap - 20), station == 0 ? 25 : 45, 1.25f);
            yield return new(LevelUpgradeType.change_st_profit, station, Math.Min(58 + 16 * station, _target.Cap - 12), 90, 2);
            yield return new(LevelUpgradeType.st_autocollect, station, _target.Cap - 36 + 24 * station / Stations.Count, 120);
        }
        yield return new(LevelUpgradeType.mult_all_profit, 0, 30, 60, 2);
        yield return new(LevelUpgradeType.mult_all_profit, 0, 80, 120, 2);
        yield return new(LevelUpgradeType.accel_empoyees, 0, 20, 45, 1.25f);
        yield return new(LevelUpgradeType.accel_empoyees, 0, 65, 90, 1.5f);
        if (_target.Number > 0)
        {
            yield return new(LevelUpgradeType.mult_all_profit, 0, 0, 0, 1.5f) { Gems = 40 };
            yield return new(LevelUpgradeType.accel_empoyees, 0, 0, 0, 2) { Gems = 25 };
        }
        for (var section = 0; section < sections; section++)
            yield return new(LevelUpgradeType.unlock_road_segment, Math.Min(section, Stations.Count - 1), 25, 90, section);
    }

    /// <param name="secondsOfIncome">Only noted, for the next run.</param>
    public object ToDocument(double secondsOfIncome) => new
    {
        _secondsOfIncome = secondsOfIncome,
        _fileStructureVersion = 2,
        _loopIndex = _target.Number / Campaign.Levels.Count,
        _configLevelIndex = _index,
        _startMoney = Money(StartMoney),
        _starLevels = StarLevels.Where(star => star <= _target.Cap),
        _levelStars = Steps.Select(step => step.Stars),
        _stages = Stages,
        _buildingUnlockData = Steps.Select(step => new { step.MaxLevel, NewStations = step.Stations.Select(station => Stations[station]), RewardSecsOfIncome = 60 }),
        _stationDurations = Stations.Select(station => new { _k = station, _v = ServiceTime }),
        _unlockPrices = UnlockPrices.Select(Money),
        _profitSteps = Stations.Select(_ => ProfitStep),
        _autoMultipliers = new { List = Stations.Select(_ => new { List = StarFactors.Take(1 + StarLevels.Count(star => star <= _target.Cap)) }) },
        _renovationLevels = Renovated(_ => RenovationLevel),
        _renovationPrices = Renovated(station => Money(Model.RenovationPrice(station))),
        _renovationDurations = Renovated(_ => 4),
        _earlyCorePriceCoefficients = _early.Numbers,
        _earlyLateLevel = Border,
        _lateCorePriceCoefficients = _late.Numbers,
        _level1CoefficientThresholds = Stations.Select((_, station) => _target.Number > 0 ? 0 : station < 2 ? 25 : 30),
        _level1SoftnessMin = Softness(1),
        _level1SoftnessMax = 1,
        _level1SoftnessMaxLevel = _index == 1 ? SoftLevels : 0,
        _levelUpgrades = Offers.Select((offer, index) => new
        {
            offer.Type,
            CostStr = offer.Gems > 0 ? offer.Gems.ToString() : Money(index == 0 ? FirstWorker : offer.Price!.Value),
            IsGems = offer.Gems > 0,
            offer.Value,
            Par0 = offer.ChangesStation ? Stations[offer.Station].ToString() : "",
            Par2 = offer.Type == LevelUpgradeType.change_st_speed ? "False" : "",
        }),
        _levelQuests = Quests.Rows,
        _levelQuestsRewards = Quests.QuestRewards,
        _questChain = Quests.Links,
        _chapterRewards = Quests.ChapterRewards,
    };

    IEnumerable<T> Renovated<T>(Func<int, T> number) => RenovationLevel == 0 ? [] : Enumerable.Range(0, Stations.Count).Select(number);

    static string Money(double amount) => amount.ToPrettyString();
}
