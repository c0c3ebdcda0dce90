using Game;

namespace Robot;

/// <summary>Simple numbers for any level: each level of a business brings one dollar more.</summary>
public sealed class PlainNumbers(Level level) : LevelBalanceService, ILevelBalanceConfig, ILevelFacts, IPriceValueCalculator, IIncomeValueCalculator
{
    public override ILevelBalanceConfig BalanceConfig => this;
    public override ManagerLevelBalanceConfig ManagerBalance { get; } = new();
    public override SafeDouble GetCoefficient() => SafeDouble.One;

    public string UniqueID => level.Plan.Id;
    public IReadOnlyList<StationId> Stations { get; } = [.. level.Sites.Select(site => site.Plot.Business)];
    public SafeDouble StartMoney => SafeDouble.Zero;
    public SafeDouble LeastInvestment => SafeDouble.Zero;
    public IReadOnlyList<LevelUpgradeInfo> Upgrades => [];
    public IReadOnlyList<LevelUpgradeInfo> LevelUpgrades => Upgrades;

    public int MaxBuildingsLevel => 100;
    public IReadOnlyList<int> StarLevelsInitial { get; } = [10, 25, 50, 75, 100];
    public StarsConfig StarsConfig => field ??= new(StarLevelsInitial, [0, 1000]);
    public IReadOnlyList<BuildingUnlockLevelData> BuildingUnlockData =>
        field ??= [new() { MaxLevel = 100, NewStations = [.. Stations.Select(station => station.Type)] }];
    public IReadOnlyList<int> Stages { get; } = [1, 25, 50, 100];

    public float Duration { get; set; } = 5;
    public int RenovationLevel { get; set; }

    public float GetStationDuration(int station) => Duration;
    public int GetRenovationLevel(int station) => RenovationLevel;
    public float GetRenovationDuration(int station) => 2;
    public SafeDouble GetUpgradePrice(int station, int lvl) => SafeDouble.One;
    public SafeDouble GetRenovationPrice(int station) => SafeDouble.One;
    public SafeDouble GetProfit(int station, int lvl) => lvl.AsSafeDouble();
    public float GetAutoMultiplierForLevel(int station, int lvl) => 1;
}
