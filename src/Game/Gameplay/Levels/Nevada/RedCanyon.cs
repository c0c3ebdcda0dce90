namespace Game;

/// <summary>Where the road squeezes through red rock.</summary>
static class RedCanyon
{
    public static readonly LevelPlan Plan = new("nevada_red_canyon", Land.Nevada,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.Toilet, RoadSide.East, 0),
        new(StationType.CarService, RoadSide.West, 1),
        new(StationType.PawnShop, RoadSide.East, 1),
    ]) { Sections = 2 };
}
