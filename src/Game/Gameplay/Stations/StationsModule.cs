namespace Game;

/// <summary>The businesses of a level, those who work there, and the money they make.</summary>
public sealed class StationsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<ArrivalSpeed>(typeof(ICarSpeedFactor))
        .Single<StationSounds>()
        .Single<MVisitorPool>()
        .Single<StationProcessor>()
        .Single<StationBuilder>()
        .Single<SEmployeeSpawner>(typeof(BaseSystem))
        .Single<SUnpackingV1>(typeof(BaseSystem))
        .Single<SStationIncome>(typeof(BaseSystem))
        .Single<SWaystallBuilding>(typeof(BaseSystem), typeof(ICarRouter))
        .AddVisitors()
        .Single<LevelProgression>()
        .Wake(GameplayStep.StationBuilder, (StationBuilder builder) => builder.OnAwake())
        .Wake(GameplayStep.StationBuilder, (LevelProgression progression) => progression.OnAwake());
}
