namespace Game;

/// <summary>All that the player sees of his managers.</summary>
sealed class ManagerScreensModule : IGameModule, IBuildingRow
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<ManagerUpgrades>()
        .Single<ManagerUpgradeVisit>()
        .Single<ManagersScreenPresenter>()
        .Single<ManagersButton>(typeof(IBottomTab))
        .Single<ManagerRewardLooks>(typeof(IRewardVisualSource))
        .Single<GivenCardsPresenter>(typeof(IGivenCardsScreen))
        .Wake(GameplayStep.ManagersScreenPresenter, (ManagersScreenPresenter presenter) => presenter.OnAwake());

    public void Core(ScopeBuilder services) => services
        .Instance<IBuildingRow>(this)
        .Single<StationCrews>()
        .Single<NewUnlockedManagersEvent>(typeof(IGameStartEvent))
        .Single<NewVersionManagersAnnounceEvent>(typeof(IGameStartEvent))
        .Wake(GameplayStep.Managers, (NewVersionManagersAnnounceEvent announcement) => announcement.OnAwake())
        .Wake(GameplayStep.Managers, (ICurrentLevel current) => HandCollectionUI.PutUp(current));

    public void EventLevel(ScopeBuilder services) => services
        .Single<EventManagersSign>()
        .Single<Keepers>(typeof(IBuildingRow))
        .Wake(GameplayStep.LevelIsThere, (EventManagersSign sign) => sign.OnAwake())
        .Wake(GameplayStep.LevelIsThere, (Keepers keepers) => keepers.OnAwake());

    public Node Build(Kit kit, StationId station) => kit.StationManagerRow(station);
}
