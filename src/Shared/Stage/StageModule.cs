namespace Shared;

/// <summary>Where scenes are played.</summary>
sealed class StageModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<Studio>()
        .Single<Forecourt>();
}
