namespace Game;

/// <summary>When each feature opens to the player, and which of the two collections it is.</summary>
sealed class GatesModule : IGameModule
{
    public void Root(ScopeBuilder services) => services.Single<Visits>().Single<CollectionChoice>();

    public void Gameplay(ScopeBuilder services) => services.Single<FeatureGates>();
}
