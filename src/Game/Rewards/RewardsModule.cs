namespace Game;

/// <summary>What the player is given, and that he really gets it.</summary>
sealed class RewardsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<RewardWorth>()
        .Single<FeatureLooks>()
        .Single<TipController>()
        .Single<BalanceUIController>()
        .Single<RewardAnimator>()
        .Single<PanelIconFlightService>()
        .Single<RewardProviderArgs>()
        .Single<RewardProviderService>()
        .Single<RewardContextService>()
        .Single<RewardService>()
        .Single<RewardPresenter>()
        .Lazy<RewardPreviewValidator>()
        .Single<MoneyRewardProvider>(typeof(IRewardProvider))
        .Single<CurrencyRewardProvider>(typeof(IRewardProvider))
        .Wake(GameplayStep.RewardContextService, (RewardContextService contexts) => contexts.OnAwake())
        .Wake(GameplayStep.RewardContextServiceRemoveStuckEverywhereEntries, (RewardContextService contexts) => contexts.RemoveStuckEverywhereEntries())
        .Wake(GameplayStep.RewardService, (RewardService rewards) => rewards.OnAwake())
        .Wake(GameplayStep.RewardServicePostAwake, (RewardService rewards) => rewards.OnPostAwake());

    public void Core(ScopeBuilder services) => services
        .Wake(LevelUpStep.MoneyRewards, (RewardService rewards) => rewards.ClearMoneyRewardProvider());
}
