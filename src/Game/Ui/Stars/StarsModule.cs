using Engine;

namespace Game;

/// <summary>Stars that are earned, and what they open.</summary>
sealed class StarsModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<StarsUIAnimator>()
        .Single<NewStarLevelEventController>()
        .Wake(GameplayStep.LevelIsThere, (StarsUIAnimator stars) => stars.OnAwake())
        .Wake(GameplayStep.LevelIsThere, (NewStarLevelEventController zones) => zones.OnAwake());
}
