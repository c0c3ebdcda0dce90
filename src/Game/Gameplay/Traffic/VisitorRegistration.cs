namespace Game;

public static class VisitorRegistration
{
    /// <summary>Lets visitors come. For the module that brings the businesses: it registers an <see cref="ICarRouter"/> too.</summary>
    public static ScopeBuilder AddVisitors(this ScopeBuilder services) => services
        .Single<SCarsSpawner>(typeof(BaseSystem))
        .Single<EmployeeSpeedService>(typeof(BaseSystem))
        .Single<SAutoPush>(typeof(BaseSystem))
        .Single<MEmojiShower>(typeof(BaseSystem))
        .Single<ArrivalBubbles>(typeof(BaseSystem))
        .Single<RoadSegmentUnlocker>()
        .Wake(GameplayStep.RoadTypeMotionService, (RoadSegmentUnlocker unlocker) => unlocker.OnAwake())
        .Wake(GameplayStep.SCarsSpawnerStartCarSpawn, (SCarsSpawner spawner) => spawner.StartCarSpawn().Detach());
}
