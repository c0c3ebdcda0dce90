namespace Game;

/// <summary>An old mining valley that lives on current now.</summary>
static class SilverValley
{
    public static readonly LevelPlan Plan = new("nevada_silver_valley", Land.Nevada,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.Burgers, RoadSide.East, 0),
        new(StationType.ChargingStation, RoadSide.West, 1),
        new(StationType.CarService, RoadSide.East, 1),
        new(StationType.Motel, RoadSide.West, 2),
        new(StationType.PawnShop, RoadSide.East, 2),
    ]) { Sections = 2 };
}
