namespace Game;

/// <summary>Tells the level's state what the plan and the balance of the level say.</summary>
sealed class CoreLevelFacts(MPrefabLoader levels, CoreLevelBalanceService balance, IPriceValueCalculator prices) : ILevelFacts
{
    public string UniqueID => levels.Plan.Id;
    public IReadOnlyList<StationId> Stations => balance.Stations;
    public SafeDouble StartMoney => balance.BalanceConfig.StartMoney;
    public int MaxBuildingsLevel => balance.BalanceConfig.MaxBuildingsLevel;
    public SafeDouble LeastInvestment => prices.GetUpgradePrice(1, 0);
    public IReadOnlyList<LevelUpgradeInfo> Upgrades => balance.BalanceConfig.LevelUpgrades;
}
