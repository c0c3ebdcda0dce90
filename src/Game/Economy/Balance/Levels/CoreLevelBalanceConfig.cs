namespace Game;

/// <summary>The balance document of one of the campaign's levels.</summary>
public sealed partial class CoreLevelBalanceConfig : ILevelBalanceConfig
{
    readonly int _fileStructureVersion = 0;
    readonly int _loopIndex = 0;
    readonly int _configLevelIndex = 0;

    readonly string _startMoney = "";
    readonly List<int> _starLevels = [];
    readonly List<int> _levelStars = [];
    readonly List<int> _stages = [];
    readonly List<BuildingUnlockLevelData> _buildingUnlockData = [];
    readonly List<LevelUpgradeCsvData> _levelUpgrades = [];
    readonly List<string> _unlockableObjectPrices = [];

    readonly List<Pair<StationType, float>> _stationDurations = [];
    readonly List<string> _unlockPrices = [];
    readonly List<double> _profitSteps = [];
    readonly ListWrapper<ListWrapper<float>> _autoMultipliers = new();
    readonly List<int> _renovationLevels = [];
    readonly List<string> _renovationPrices = [];
    readonly List<float> _renovationDurations = [];

    readonly List<double> _earlyCorePriceCoefficients = [];
    readonly int _earlyLateLevel = 0;
    readonly List<double> _lateCorePriceCoefficients = [];
    readonly List<int> _level1CoefficientThresholds = [];
    readonly float _level1SoftnessMin = 1;
    readonly float _level1SoftnessMax = 1;
    readonly int _level1SoftnessMaxLevel = 0;

    [NotSaved] IReadOnlyList<StationId> _stations = [];

    /// <param name="name">The game's own document in assets/balance, without its ending.</param>
    /// <param name="sent">The server's document; empty when there is none.</param>
    /// <param name="stations">The level's stations in build order.</param>
    public static CoreLevelBalanceConfig Read(string name, string sent, IReadOnlyList<StationId> stations)
    {
        var config = BalanceDocument.Read<CoreLevelBalanceConfig>(name, sent, (config, report) => config.Check(stations, report));
        config._stations = stations;
        return config;
    }

    /// <summary>For authors, who want to know all that is wrong.</summary>
    public static BalanceReport CreateReport(string text, IReadOnlyList<StationId> stations) =>
        BalanceDocument.ReadWithReport<CoreLevelBalanceConfig>(text, (config, report) => config.Check(stations, report)).Report;

    public SafeDouble StartMoney => Money(_startMoney);
    public int MaxBuildingsLevel => _buildingUnlockData[^1].MaxLevel;
    public IReadOnlyList<int> StarLevelsInitial => _starLevels;
    [field: NotSaved] public StarsConfig StarsConfig => field ??= new(_starLevels, _levelStars);
    public IReadOnlyList<BuildingUnlockLevelData> BuildingUnlockData => _buildingUnlockData;
    public IReadOnlyList<int> Stages => _stages;
    [field: NotSaved] public IReadOnlyList<LevelUpgradeInfo> LevelUpgrades => field ??= [.. _levelUpgrades.Select(row => row.ToInfo())];

    public float GetStationDuration(int station) => _stationDurations.Find(pair => pair.Key == _stations[station].Type)!.Value;

    /// <summary>What it costs to open a station.</summary>
    public SafeDouble GetUnlockPrice(int station) => Money(_unlockPrices[station]);

    /// <summary>What it costs to put up one of the level's landmarks. Without a price of its own, as much as its last station.</summary>
    public SafeDouble GetObjectPrice(int index) => Money(_unlockableObjectPrices.ElementAtOrDefault(index) ?? _unlockPrices[^1]);

    public int GetRenovationLevel(int station) => _renovationLevels.ElementAtOrDefault(station);
    public float GetRenovationDuration(int station) => _renovationDurations.ElementAtOrDefault(station);
    public SafeDouble GetRenovationPrice(int station) => _renovationPrices.ElementAtOrDefault(station) is { } price ? Money(price) : SafeDouble.Zero;

    /// <summary>What each level of a station adds to the income of one service, before the factors of its stars.</summary>
    public SafeDouble GetProfitStep(int station) => _profitSteps[station].AsSafeDouble();

    /// <summary>The factors of a station's stars on its income. The first one belongs to the star for opening it.</summary>
    public IReadOnlyList<float> GetAutoMultipliers(int station) => _autoMultipliers.List[station].List;

    /// <summary>What the next level of any station costs, before all coefficients: c + a·e^(b·level).</summary>
    public double GetUpgradePrice(int level)
    {
        var curve = level < _earlyLateLevel ? _earlyCorePriceCoefficients : _lateCorePriceCoefficients;
        return Math.Round(curve[2] + curve[0] * Math.Exp(curve[1] * level)) * GetSoftness(level);
    }

    /// <summary>The station's level from which on its prices count on its manager, in the campaign's first level; null when the document doesn't say.</summary>
    public int? GetLevel1CoefficientThreshold(int station) => station < _level1CoefficientThresholds.Count ? _level1CoefficientThresholds[station] : null;

    /// <summary>Makes the first steps of stations cheaper, for players who have only just met managers. On all other levels, these numbers mean nothing.</summary>
    double GetSoftness(int level)
    {
        if (!HasNewManagers)
            return 1;
        var (min, max, last) = _level1SoftnessMaxLevel > 0 ? (_level1SoftnessMin, _level1SoftnessMax, _level1SoftnessMaxLevel) : (.5f, 1, 20);
        return level > last ? 1 : float.Lerp(min, max, last == 1 ? 0 : Math.Clamp((level - 1f) / (last - 1), 0, 1));
    }

    /// <summary>The second level, which has cheaper upgrades even when the document doesn't say how much cheaper.</summary>
    bool HasNewManagers => (_loopIndex, _configLevelIndex) == (0, 1);

    static SafeDouble Money(string text) => DoubleConverter.PrettyStringToDouble(text).AsSafeDouble();
}
