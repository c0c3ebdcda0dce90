using Engine;

namespace Game;

/// <summary>Opens all businesses and hires workers for them, until the player can do it.</summary>
sealed class FirstDays(
    ILevelFacts level, LevelBalanceService balance, IPriceValueCalculator prices, IIncomeValueCalculator incomes, Lazy<MLevelStats> levelStats) : IStationNumbers
{
    public IReadOnlyList<int> StarLevels => balance.BalanceConfig.StarLevelsInitial;
    public IReadOnlyList<int> Stages => balance.BalanceConfig.Stages;

    public SafeDouble GetProfit(int station, int level) => incomes.GetProfit(station, level);
    public SafeDouble GetUpgradePrice(int station, int level) => prices.GetUpgradePrice(station, level);
    public float GetStationDuration(int station) => balance.BalanceConfig.GetStationDuration(station);

    public void OnAwake()
    {
        var stats = levelStats.Value.Stats;
        foreach (var station in level.Stations)
        {
            stats.SetStationLevel(station, Math.Max(25, stats.GetStat(station).UpgradedLevelNumber.Value));
            stats.AddEmployee(station, 0);
            stats.AddEmployee(station, 1);
        }
        stats.AddVisitors(2 * level.Stations.Count);
    }
}
