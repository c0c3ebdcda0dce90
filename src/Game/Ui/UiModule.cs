namespace Game;

/// <summary>Windows, the camera, and everything that lies over the world.</summary>
sealed class UiModule : IGameModule
{
    public void Root(ScopeBuilder services) => services
        .Single<MPool>()
        .Single<MVibration>()
        .Single(root => Portraits.Open(root.Get<Runtime>()))
        .Single<MQuality>()
        .Single<FullScreen>()
        .Single<LocalizationService>()
        .Wake(RootStep.Quality, (MQuality quality) => quality.OnAwake())
        .Wake(RootStep.Quality, (FullScreen screen) => screen.OnAwake())
        .Wake(RootStep.LocalizationService, (LocalizationService languages) => languages.OnAwake());

    public void Gameplay(ScopeBuilder services) => services
        .Single<MUI>(typeof(BaseUI), typeof(ILeavesEarly))
        .Wake(GameplayStep.PoolSceneStarted, (Scope level) => StartPool(level))
        .Single<MCamera>()
        .Single<WorldUIService>()
        .Wake(GameplayStep.UISetup, (MUI ui) => ui.Setup())
        .Wake(GameplayStep.CameraInitializeCameraMover, (MCamera camera) => camera.InitializeCameraMover())
        .Wake(SessionStep.UnlockClicks, (MUI ui) => ui.UnlockClicks());

    /// <summary>Gives the pool a place in the level for its free objects. They end together with the level.</summary>
    static void StartPool(Scope level)
    {
        var shelf = new MPoolObjectsParent();
        level.Get<Scene>().Add(new Node("pool") { shelf });
        level.Get<MPool>().OnSceneStarted(shelf, level);
    }
}
