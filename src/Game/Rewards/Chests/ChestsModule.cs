namespace Game;

/// <summary>Chests: where they come from, and their opening.</summary>
sealed class ChestsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single(level => level.Get<LevelKeys>().IsCore ? LootBoxInventory.OfCore() : LootBoxInventory.OfLevelEvents())
        .Single<LegendaryDrop>()
        .Single<LootGenerator>()
        .Single<LootBoxOpener>()
        .Single<LootBoxProvider>(typeof(IRewardProvider))
        .Single<LeftoverChestsOpener>(typeof(IGameStartEvent))
        .Single<ChestInfoPresenter>(typeof(IRewardVisualSource))
        .Single<ManagerFreeChestController>()
        .Single<EventLegendaryChestsService>()
        .Lazy<LegendaryChestsDebugPage>(typeof(IDebugPage))
        .Single<LootBoxUIMediator>();

    public void Core(ScopeBuilder services) => services
        .Single<SStationChest>(typeof(BaseSystem), typeof(IExtraRewards))
        .Single<ChestShelf>(typeof(ICrewShelf))
        .Wake(GameplayStep.LootBoxInventorySyncerSync, (LootBoxInventory chests) => chests.Sync(LootBoxInventory.OfLevelEvents()));
}
