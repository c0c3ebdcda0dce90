using Engine;

namespace Game;

/// <summary>When features come into the player's life.</summary>
sealed class GatesModule : IGameModule
{
    public void Root(ScopeBuilder services) => services.Single<Visits>();

    public void Gameplay(ScopeBuilder services) => services.Single<FeatureGates>();
}
