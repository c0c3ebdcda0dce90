namespace Game;

/// <summary>The game's start, its restarts and the change of levels.</summary>
sealed class AppModule : IGameModule
{
    public void Process(ScopeBuilder services) => services
        .Single<TransSceneData>()
        .Single<RootReloadService>();

    public void Root(ScopeBuilder services) => services
        .Single<Whereabouts>(typeof(IPrefKeySource))
        .Single<MPrefabLoader>()
        .Single<MSceneLoader>()
        .SingleWithInterfaces<ForceUpdateHandler>()
        .Wake(BootStep.PlayerFirstSession, (Runtime _) => FirstSession.MarkReturningPlayer());

    public void Gameplay(ScopeBuilder services) => services
        .Single<LevelService>()
        .Wake(GameplayStep.LevelServiceLoadLevel, (LevelService level) => level.LoadLevel())
        .Wake(GameplayStep.TwoFrames, (Scene _, CancellationToken token) => Wait.Frames(2, token))
        // The level isn't drawn behind the loading screen, or the services that still wake would take longer.
        .Wake(GameplayStep.BeforeMainScreen, (Scope level) => level.Get<MCamera>().SwitchWorldCameraTo(level.Get<MSceneLoader>(), false))
        .Wake(GameplayStep.OneFrame, (Scene _, CancellationToken token) => Wait.Frames(1, token));

    public void Core(ScopeBuilder services) => services
        .Wake(GameplayStep.BeforeMainScreen, (Scope level) =>
            FirstSession.MarkLevel(level.Get<Runtime>().Clock, level.Get<GameStats>(), level.Get<MAnalytics>()));
}
