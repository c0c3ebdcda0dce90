namespace Game;

/// <summary>Roads and what drives on them.</summary>
public sealed class TrafficModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<Infos>()
        .Single<CurrentLevel>(typeof(ICurrentLevel))
        .Single<TimeScaleService>()
        .Single<Lookout>()
        .Single<CarSpeedService>()
        .Single<TrafficService>()
        .Single<RoadTypeMotionService>()
        .Single<GameplaySystemsContainer>()
        .Wake(GameplayStep.GameplaySystemsContainer, (GameplaySystemsContainer systems) => systems.OnAwake())
        .Wake(GameplayStep.TrafficService, (TrafficService traffic) => traffic.OnAwake())
        .Wake(GameplayStep.RoadTypeMotionService, (RoadTypeMotionService roads) => roads.OnAwake());
}
