namespace Game;

/// <summary>What the player can buy beside the road, besides businesses.</summary>
sealed class AttractionsModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<AttractionBuilder>()
        .Wake(GameplayStep.LevelIsThere, (AttractionBuilder builder) => builder.OnAwake());
}
