namespace Game;

/// <summary>Where it all begins: one pump by an empty road.</summary>
static class LonelyPump
{
    public static readonly LevelPlan Plan = new("nevada_lonely_pump", Land.Nevada,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.CarWash, RoadSide.East, 0),
        new(StationType.Toilet, RoadSide.West, 1),
    ]);
}
