namespace Game;

/// <summary>Dust, targets and people who ask no questions.</summary>
static class DryLakeRange
{
    public static readonly LevelPlan Plan = new("nevada_dry_lake_range", Land.Nevada,
    [
        new(StationType.GasStation, RoadSide.West, 0),
        new(StationType.Toilet, RoadSide.East, 0),
        new(StationType.TireService, RoadSide.West, 1),
        new(StationType.Laundry, RoadSide.East, 1),
        new(StationType.ShootingRange, RoadSide.West, 2),
    ]) { Sections = 2 };
}
