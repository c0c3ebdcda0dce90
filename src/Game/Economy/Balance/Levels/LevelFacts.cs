namespace Game;

/// <summary>Gives the level's state the facts from the plan and the balance of the level.</summary>
sealed class LevelFacts(LevelPlan plan, LevelBalanceService balance, IPriceValueCalculator prices) : ILevelFacts
{
    public string UniqueID => plan.Id;
    public IReadOnlyList<StationId> Stations { get; } = [.. plan.Plots.Select(plot => plot.Business)];
    public SafeDouble StartMoney => balance.BalanceConfig.StartMoney;
    public int MaxBuildingsLevel => balance.BalanceConfig.MaxBuildingsLevel;
    public SafeDouble LeastInvestment =>
        balance.BalanceConfig.MinInvestor > SafeDouble.Zero ? balance.BalanceConfig.MinInvestor : prices.GetUpgradePrice(1, 0);
    public IReadOnlyList<LevelUpgradeInfo> Upgrades => balance.BalanceConfig.LevelUpgrades;
}
