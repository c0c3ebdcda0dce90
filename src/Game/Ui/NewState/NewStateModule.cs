using Engine;

namespace Game;

/// <summary>The way into the next state, for saves that were waiting at its border.</summary>
sealed class NewStateModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<NewLevelAnnounceController>()
        .Wake(GameplayStep.AfterMainScreen, (NewLevelAnnounceController announcer) => announcer.Enable());
}
