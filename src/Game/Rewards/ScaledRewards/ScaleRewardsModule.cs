namespace Game;

/// <summary>Currencies for commercials, in amounts that grow.</summary>
sealed class ScaleRewardsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Single<ScaleRewardService>();
}
