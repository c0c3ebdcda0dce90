namespace Events;

/// <summary>Dolly's playground. Everybody comes down the slide, takes turns, and goes home up the belt.</summary>
static class Playground
{
    static readonly LevelPlan Lots = new("tanks_playground", PlaygroundLand.Base,
    [
        new(StationType.TankShootingRange, RoadSide.East, 0),
        new(StationType.TankSlalom, RoadSide.West, 1) { Activity = ActivityKind.Ride },
        new(StationType.TankBridge, RoadSide.East, 1) { Activity = ActivityKind.Bridge },
        new(StationType.TankLongShot, RoadSide.East, 3),
        new(StationType.TankIronDrift, RoadSide.West, 4) { Activity = ActivityKind.Drift },
        new(StationType.TankHellPit, RoadSide.East, 4),
    ])
    {
        // In the north, every road bends aside. This one has to run straight on up the slide.
        Course =
        [
            new(-1.5f, -83.15f), new(.1f, -76.15f), new(.6f, -69.15f), new(.4f, -56), new(-1, -38), new(-.4f, -18), new(1, 4), new(1.4f, 24), new(1.4f, 50),
        ],
    };

    static readonly LevelMap Map = new(Lots);

    /// <summary>Between the rows, where no lot has its driveways.</summary>
    const float Crossing = -14.4f;

    public static readonly LevelPlan Plan = Lots with
    {
        Song = Songs.DoComeIn,
        Wilds = new() { Trees = .55f, Bushes = .6f, Stones = .3f, Mesas = .55f, Valley = 10, Hills = .5f, Seed = 5, Clearings = [new(-9.5f, 24, 5)] },
        Lamp = CrayonLamp.Model,
        Visitors = ToyTanks.Customers, HasPassingTraffic = false,
        Emblem = Elephant.Head,
        Sights =
        [
            new(Slide.Model, 0, Slide.Foot) { Room = 9, Arrives = Debut.Drops },
            new(Camouflage.Around(Map), 0, 0) { Room = 0 }, new(TrackMouths.Of(Map), 0, 0) { Room = 0 },
            new(TyreEdge.Along(Map, Crossing), 0, 0) { Room = 0 },
            new(LaneNumber.Of("1"), -RoadCourse.Lane, 30) { Room = 0 }, new(LaneNumber.Of("2"), RoadCourse.Lane, -26) { Room = 0 },
            new(DuckCrossing.Model, 0, Crossing) { Room = 0 },
            new(TidyUp.Model, -11, -22) { Room = 7, Arrives = Debut.Drops },
            SlalomCourse.Of(Map, Map.Sites[1]),
            new(Valet.Model, -10.2f, 18.9f, 6) { Room = 4.5f }, new(Valet.Parked, -9.9f, 18.6f, 28) { Room = 0, Arrives = Debut.Falls(14) },
            new(TrainSet.Model, -13, 32.5f) { Room = 5.5f, Arrives = Debut.PopsOut },
            new(Sandbox.Model, 11.2f, -24.8f, -6) { Room = 4.5f, Arrives = Debut.PopsOut },
            new(DuckSlide.Model, -12, -34) { Room = 5, Arrives = Debut.PopsOut },
            new(ToySoldier.Waving, 18.8f, 5, -8) { Room = 1.5f }, new(ToySoldier.Aiming, -18.6f, -14, 12) { Room = 1.5f },
            new(ToySoldier.Waving, 7.2f, -62.5f, -10) { Room = 1.5f },
        ],
    };
}
