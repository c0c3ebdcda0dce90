using Engine;

namespace Game;

/// <summary>The attractions beside the road, which the player can buy besides businesses.</summary>
sealed class AttractionsModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<AttractionBuilder>()
        .Wake(GameplayStep.LevelIsThere, (AttractionBuilder builder) => builder.OnAwake());
}
