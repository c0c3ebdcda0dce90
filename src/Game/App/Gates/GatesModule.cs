using Engine;

namespace Game;

/// <summary>When features come into the player's life, and which of two he gets.</summary>
sealed class GatesModule : IGameModule
{
    public void Root(ScopeBuilder services) => services.Single<Visits>().Single<CollectionChoice>();

    public void Gameplay(ScopeBuilder services) => services.Single<FeatureGates>();
}
