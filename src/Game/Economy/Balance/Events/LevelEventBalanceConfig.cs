namespace Game;

/// <summary>
/// The balance document of an event's level. Its stations, upgrades and investors are the campaign's own machinery, fed
/// with other numbers. Each feature that an event has besides keeps its part of the document in a file of its own.
/// </summary>
public sealed partial class LevelEventBalanceConfig : ILevelBalanceConfig
{
    /// <summary>Documents with a lower code version are for an older game and can't be used.</summary>
    const int ProjectCodeVersion = 0;

    readonly int _cfV = 0;
    readonly int _cdV = 0;

    readonly double _stM = 0;
    readonly int _mxB = 0;
    readonly List<int> _initSt = [];
    readonly List<int> _stages = [];
    readonly List<LevelUpgradeCsvData> _lvlUpg = [];
    readonly List<Pair<StationType, float>> _durs = [];
    readonly List<string> _unlockPrices = [];
    readonly double _a = 0, _b = 0, _c = 0;
    readonly List<double> _addC = [];
    readonly List<int> _starMult = [];
    readonly List<Income> _balP = [];
    readonly int _stDel = 0;
    readonly List<InvestorStep> _inv = [];
    readonly double _minInvstr = 0;
    readonly List<Pair<LootBoxType, LevelEventLootParameters>> _lootBx = [];

    /// <param name="stations">The level's stations in build order.</param>
    /// <exception cref="InvalidDataException">The text is no balance document, or lacks something that the level needs.</exception>
    public static LevelEventBalanceConfig Read(string text, IReadOnlyList<StationId> stations) =>
        BalanceDocument.Read<LevelEventBalanceConfig>(text, (config, report) => config.Check(stations, report));

    /// <param name="name">Of the game's own document, in assets/balance.</param>
    /// <param name="sent">The server's document; empty when there is none.</param>
    /// <inheritdoc cref="Read(string, IReadOnlyList{StationId})"/>
    public static LevelEventBalanceConfig Read(string name, string sent, IReadOnlyList<StationId> stations)
    {
        var config = BalanceDocument.Read<LevelEventBalanceConfig>(name, sent, (config, report) => config.Check(stations, report));
        config.Stations = stations;
        return config;
    }

    public int ConfigVersion => _cfV;

    /// <summary>The level's stations in build order.</summary>
    [field: NotSaved] public IReadOnlyList<StationId> Stations { get; private set; } = [];

    public SafeDouble StartMoney => _stM.AsSafeDouble();
    public int MaxBuildingsLevel => _mxB;
    public IReadOnlyList<int> StarLevelsInitial => _initSt;

    /// <summary>An event's level has only one step, which puts its first business up for sale. Each business opens the next one.</summary>
    [field: NotSaved] public StarsConfig StarsConfig => field ??= new(_initSt, [0, int.MaxValue]);
    [field: NotSaved] public IReadOnlyList<BuildingUnlockLevelData> BuildingUnlockData =>
        field ??= [new() { MaxLevel = _mxB, NewStations = [.. Stations.Take(1).Select(station => station.Type)] }];
    public IReadOnlyList<int> Stages => _stages;
    [field: NotSaved] public IReadOnlyList<LevelUpgradeInfo> LevelUpgrades => field ??= [.. _lvlUpg.Select(row => row.ToInfo())];

    public SafeDouble MinInvestor => _minInvstr.AsSafeDouble();
    public int StartCurrencyInvestorDelay => _stDel;
    public IEnumerable<CurrencyInvestorStep> InvestorConfigs => _inv.Select(step => new CurrencyInvestorStep(step._g, step._a, step._c));

    /// <summary>Null for a chest of which the event says nothing.</summary>
    public IChestLootParameters? GetLootParameters(LootBoxType chest) => _lootBx.Find(pair => pair.Key == chest)?.Value;

    public float GetStationDuration(int station) => _durs.Find(pair => pair.Key == Stations[station].Type)!.Value;

    /// <summary>What the next level of a station costs; at level 0, what it costs to open it.</summary>
    public SafeDouble GetPrice(int station, int level) => level == 0
        ? DoubleConverter.PrettyStringToDouble(_unlockPrices[station]).AsSafeDouble()
        : (Math.Round(_c + _a * Math.Exp(_b * level)) * _addC[station]).AsSafeDouble();

    /// <summary>What one service brings. It grows evenly with each level, and by an extra factor at each star.</summary>
    public SafeDouble GetProfit(int station, int level)
    {
        var profit = (_balP[station]._s * level).AsSafeDouble();
        // The first factor stands for the opening of the station and isn't used.
        for (var i = 1; i < _starMult.Count && _starMult[i] <= level; i++)
            profit *= _balP[station]._m[i].AsSafeDouble();
        return profit;
    }

    /// <summary>The extra factor for the star at this level; 1 at levels without one.</summary>
    public float GetStarMultiplier(int station, int level) => _starMult.IndexOf(level) is > 0 and var leap ? _balP[station]._m[leap] : 1;

    void Check(IReadOnlyList<StationId> stations, BalanceReport report)
    {
        Stations = stations;
        var place = $"event balance {_cfV}";
        BalanceReport.Insist(_cdV >= ProjectCodeVersion, $"{place} is for code version {_cdV}");
        report.Require(_stM > 0 && _mxB > 0, $"{place} has no start money or highest level");
        report.Require(_stages is [1, ..] && _initSt.Count > 0, $"{place} has no stages or star levels");
        foreach (var (i, station) in stations.Index())
            report.Require(
                _durs.Exists(pair => pair.Key == station.Type && pair.Value > 0)
                    && i < _unlockPrices.Count && DoubleConverter.IsAmount(_unlockPrices[i]) && GetPrice(i, 0) >= SafeDouble.Zero
                    && i < _addC.Count && _balP.ElementAtOrDefault(i) is { _s: > 0 } income && income._m.Count >= _starMult.Count
                    && income._m.Take(_starMult.Count).Skip(1).All(factor => factor > 0),
                $"{place} lacks numbers of {station}");
        report.CheckUpgrades(_lvlUpg, stations, place);
        foreach (var chest in _lootBx)
            report.CheckLoot(chest.Key, chest.Value);
        CheckManagers(report);
        CheckRewards(report);
        CheckQuests(report);
    }

    sealed class Income
    {
        public double _s = 0;
        public List<int> _m = [];
    }

    sealed class InvestorStep
    {
        public int _g = 0, _a = 0, _c = 0;
    }
}
