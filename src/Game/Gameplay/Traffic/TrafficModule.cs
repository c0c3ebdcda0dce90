using Engine;

namespace Game;

/// <summary>The cars of the visitors and the roads they drive on.</summary>
sealed class TrafficModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<Infos>()
        .Single<TimeScaleService>()
        .Single<CarSpeedService>()
        .Single<TrafficService>()
        .Single<RoadTypeMotionService>()
        .Instance(new CarsConfig())
        .Single<SCarsSpawner>(typeof(BaseSystem))
        .Single<GameplaySystemsContainer>()
        .Wake(GameplayStep.GameplaySystemsContainer, (GameplaySystemsContainer systems) => systems.OnAwake())
        .Wake(GameplayStep.TrafficService, (TrafficService traffic) => traffic.OnAwake())
        .Wake(GameplayStep.SCarsSpawnerStartCarSpawn, (SCarsSpawner spawner) => spawner.StartCarSpawn().Detach())
        .Wake(GameplayStep.RoadTypeMotionService, (RoadTypeMotionService roads) => roads.OnAwake());
}
