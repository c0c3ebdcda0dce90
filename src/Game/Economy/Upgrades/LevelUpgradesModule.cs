namespace Game;

/// <summary>The page of the level's upgrades.</summary>
sealed class LevelUpgradesModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<UpgradeMenuButton>(typeof(IBottomTab))
        .Single<GemOfferLocker>()
        .Wake(GameplayStep.AfterMainScreen, (GemOfferLocker locker) => locker.OnAwake());
}
