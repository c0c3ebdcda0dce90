namespace Features;

/// <summary>What is seen of the cars: chests that open, and the marks on those that drive by.</summary>
sealed class GarageModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Single<CarChestShow>();

    public void Core(ScopeBuilder services) => services
        .Single<CarMarks>()
        .Wake(GameplayStep.LevelIsThere, (CarMarks marks) => marks.OnAwake());
}
