namespace Game;

/// <summary>A street of casinos that comes to life by night.</summary>
static class NeonStrip
{
    public static readonly LevelPlan Plan = new("nevada_neon_strip", Land.Nevada,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.Toilet, RoadSide.East, 0),
        new(StationType.CarWash, RoadSide.West, 1),
        new(StationType.Cinema, RoadSide.East, 1),
        new(StationType.Laundry, RoadSide.West, 2),
        new(StationType.TireService, RoadSide.East, 2),
        new(StationType.Casino, RoadSide.West, 3),
    ]) { Sections = 3 };
}
