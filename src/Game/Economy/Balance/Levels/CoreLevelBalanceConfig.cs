using Engine;

namespace Game;

/// <summary>The balance document of one of the campaign's levels. Lists of stations are in build order.</summary>
public sealed class CoreLevelBalanceConfig : ILevelBalanceConfig
{
    readonly string _startMoney = "";
    readonly List<int> _starLevels = [];
    readonly List<int> _levelStars = [];
    readonly List<int> _stages = [];
    readonly List<BuildingUnlockLevelData> _buildingUnlockData = [];
    readonly List<LevelUpgradeCsvData> _levelUpgrades = [];
    readonly List<string> _unlockPrices = [];
    readonly List<Pair<StationType, float>> _stationDurations = [];
    readonly List<double> _profitSteps = [];
    readonly List<double> _earlyCorePriceCoefficients = [];
    readonly int _earlyLateLevel = 1;
    readonly List<double> _lateCorePriceCoefficients = [];
    readonly ListWrapper<ListWrapper<float>> _autoMultipliers = new();

    public SafeDouble StartMoney => Money(_startMoney);
    public int MaxBuildingsLevel => _buildingUnlockData.LastOrDefault()?.MaxLevel ?? 0;
    public IReadOnlyList<int> StarLevelsInitial => _starLevels;
    [field: NotSaved] public StarsConfig StarsConfig => field ??= new(_starLevels, _levelStars);
    public IReadOnlyList<BuildingUnlockLevelData> BuildingUnlockData => _buildingUnlockData;
    public IReadOnlyList<int> Stages => _stages;
    [field: NotSaved] public IReadOnlyList<LevelUpgradeInfo> LevelUpgrades => field ??= [.. _levelUpgrades.Select(row => row.ToInfo())];
    [field: NotSaved] public IReadOnlyList<SafeDouble> UnlockPrices => field ??= [.. _unlockPrices.Select(Money)];

    public float GetStationDuration(StationId station) => Durations[station.Type];

    /// <summary>What one service brings for each level of a station, before its stars.</summary>
    public SafeDouble GetProfitStep(int station) => _profitSteps[station].AsSafeDouble();

    /// <summary>The curve that gives the price of the next level: c + a·e^(b·level).</summary>
    public (double A, double B, double C) GetCoreCoefficients(int level) =>
        level < _earlyLateLevel ? Curve(_earlyCorePriceCoefficients) : Curve(_lateCorePriceCoefficients);

    /// <summary>The factors by which a station earns more with each of its stars.</summary>
    public IReadOnlyList<float> GetAutoMultipliers(int station) => _autoMultipliers.List[station].List;

    [field: NotSaved] Dictionary<StationType, float> Durations => field ??= _stationDurations.ToMap();

    static (double, double, double) Curve(List<double> numbers) => (numbers[0], numbers[1], numbers[2]);
    static SafeDouble Money(string text) => DoubleConverter.PrettyStringToDouble(text).AsSafeDouble();
}
