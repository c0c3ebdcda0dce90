namespace Game;

/// <summary>Flying stars, and the parts of a level that they open.</summary>
sealed class StarsModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<StarsUIAnimator>()
        .Single<NewStarLevelEventController>()
        .Wake(GameplayStep.LevelIsThere, (StarsUIAnimator stars) => stars.OnAwake())
        .Wake(GameplayStep.LevelIsThere, (NewStarLevelEventController zones) => zones.OnAwake());
}
