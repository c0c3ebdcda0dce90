namespace Game;

/// <summary>The services that keep a running level's state, the same for the campaign and for events with a level of their own.</summary>
public static class LevelState
{
    /// <summary>Adds the services. They need an <see cref="ILevelFacts"/>, an <see cref="ILevelIncome"/> and <see cref="InvestorSettings"/>.</summary>
    public static ScopeBuilder AddLevelState(this ScopeBuilder services, LevelKeys keys) => services
        .Instance(keys)
        .Single<MLevelStats>()
        .Single<MLevelUpgrades>()
        .Single<OfflineEarningTimer>()
        .Single<OfflineEarning>()
        .Single<StartMoneyService>()
        .Single<InvestorRewardCalculator>()
        .Single<SInvestor>()
        .Wake(GameplayStep.LevelStatsLoad, (MLevelStats stats) => stats.Load())
        .Wake(GameplayStep.LevelUpgrades, (MLevelUpgrades upgrades) => upgrades.OnAwake())
        .Wake(GameplayStep.LevelStats, (MLevelStats stats) => stats.OnAwake())
        .Wake(GameplayStep.LevelUpgradesCreateUncompletedUpgrades, (MLevelUpgrades upgrades) => upgrades.CreateUncompletedUpgrades())
        .Wake(GameplayStep.OfflineEarningTimer, (OfflineEarningTimer timer) => timer.OnAwake())
        .Wake(GameplayStep.SInvestorEnable, (SInvestor system) => system.Enable())
        .Wake(GameplayStep.StartMoneyService, (StartMoneyService startMoney) => startMoney.TryStart());
}
