namespace Game;

/// <summary>Leads players into a new state whose saves come from before it was added.</summary>
sealed class NewStateModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<NewLevelAnnounceController>()
        .Wake(GameplayStep.AfterMainScreen, (NewLevelAnnounceController announcer) => announcer.Enable());
}
