namespace Game;

/// <summary>The levels of the game in their order. After the last, they begin again.</summary>
public static class Campaign
{
    public static readonly IReadOnlyList<LevelPlan> Levels =
    [
        LonelyPump.Plan,
        new("oregon_1", Land.Oregon,
        [
            new(StationType.GasStation, RoadSide.East, 0), new(StationType.Taco, RoadSide.West, 0),
            new(StationType.Laundry, RoadSide.East, 1), new(StationType.CarService, RoadSide.West, 1),
        ]),
        new("california_1", Land.California,
        [
            new(StationType.ChargingStation, RoadSide.West, 0), new(StationType.Cinema, RoadSide.East, 0),
            new(StationType.Casino, RoadSide.East, 1), new(StationType.CarWash, RoadSide.West, 1),
        ]),
    ];

    public static LevelPlan Level(int number) => Levels[number % Levels.Count];
}
