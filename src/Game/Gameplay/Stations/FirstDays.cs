using Engine;

namespace Game;

/// <summary>Numbers for levels that have no balance yet, and a first business that is open and has somebody to work there.</summary>
sealed class FirstDays(MPrefabLoader levels, Lazy<MLevelStats> levelStats) : ILevelFacts, ILevelIncome, IStationNumbers
{
    static readonly IReadOnlyList<int> Steps = [10, 25, 50, 75, 100];

    public string UniqueID => levels.Plan.Id;
    public IReadOnlyList<StationId> Stations => [.. levels.Plan.Plots.Select(plot => plot.Business)];
    public SafeDouble StartMoney => 91.AsSafeDouble();
    public int MaxBuildingsLevel => 100;
    public SafeDouble LeastInvestment => GetUpgradePrice(1, 0);
    public IReadOnlyList<LevelUpgradeInfo> Upgrades => [];
    public IReadOnlyList<int> StarLevels => Steps;
    public IReadOnlyList<int> Stages { get; } = [1, 25, 50, 100];

    public SafeDouble GetProfit(int station, int level) => (5 * level * Math.Pow(12, station)).AsSafeDouble();
    public SafeDouble GetUpgradePrice(int station, int level) => (15 * Math.Pow(1.12, level) * Math.Pow(20, station)).AsSafeDouble();
    public float GetStationDuration(int station) => 4 + station;
    public SafeDouble GetIncomePerSecond(InvestorBuildingAutomationType stations) => SafeDouble.Zero;

    public void OnAwake()
    {
        var stats = levelStats.Value.Stats;
        foreach (var station in Stations)
        {
            stats.SetStationLevel(station, Math.Max(25, stats.GetStat(station).UpgradedLevelNumber.Value));
            stats.AddEmployee(station, 0);
            stats.AddEmployee(station, 1);
        }
        stats.AddVisitors(2 * Stations.Count);
    }
}
