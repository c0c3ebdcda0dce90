namespace Events;

/// <summary>What the leaderboards of all events share.</summary>
sealed class LeaderboardsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Single<RaceFinish>();
}
