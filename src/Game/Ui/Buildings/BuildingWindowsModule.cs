namespace Game;

/// <summary>The windows in which the player buys and upgrades his businesses.</summary>
sealed class BuildingWindowsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<UIBuildingWindowProvider>(typeof(IBuildingWindows))
        .Single<LotTaps>()
        .Single<CloserLook>()
        .Wake(GameplayStep.LevelIsThere, (UIBuildingWindowProvider windows) => windows.OnAwake())
        .Wake(GameplayStep.LevelIsThere, (LotTaps taps) => taps.OnAwake());
}
