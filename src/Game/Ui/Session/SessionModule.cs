namespace Game;

/// <summary>What players see when they begin to play.</summary>
sealed class SessionModule : IGameModule
{
    public void Root(ScopeBuilder services) => services.Single<GameRun>();

    public void Gameplay(ScopeBuilder services) => services
        .Single<GameStartEventController>()
        .Wake(SessionStep.GameStartEventController, (GameStartEventController start) => start.TryStart())
        .Single<StartScreenPresenter>()
        .Wake(GameplayStep.StartScreenPresenter, (StartScreenPresenter start) => start.OnAwake())
        .Wake(SessionStep.StartScreenPresenter, (StartScreenPresenter start) => start.TryStart());

    public void Core(ScopeBuilder services) => services.Wake(LevelUpStep.StartEvents, (Visits visits) => visits.Arrive());
}
