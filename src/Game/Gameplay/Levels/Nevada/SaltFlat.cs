namespace Game;

/// <summary>Nothing but white ground and heat.</summary>
static class SaltFlat
{
    public static readonly LevelPlan Plan = new("nevada_salt_flat", Land.Nevada,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.CarWash, RoadSide.East, 0),
        new(StationType.Burgers, RoadSide.West, 1),
        new(StationType.Toilet, RoadSide.East, 1),
        new(StationType.Motel, RoadSide.West, 2),
    ]) { Sections = 2 };
}
