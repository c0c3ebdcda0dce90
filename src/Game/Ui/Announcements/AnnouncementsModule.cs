using Engine;

namespace Game;

/// <summary>News of live events.</summary>
sealed class AnnouncementsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<EndAnnouncerService>(typeof(IGameStartEvent))
        .Single<ActiveAnnouncerService>(typeof(IGameStartEvent));
}
