namespace Events;

/// <summary>Dolly's playground. Everybody comes down the slide, takes turns, and goes home up the belt.</summary>
static class Playground
{
    /// <summary>Metres to the south of the level's origin, where the ducks cross: between two rows, away from all driveways.</summary>
    const float Crossing = -14.4f;

    /// <summary>Metres that a tank is ahead when the next is let onto a track: by then it has left its place and everybody's way.</summary>
    const float NextPlease = 24;

    public static readonly LevelPlan Plan = new("tanks_playground", PlaygroundLand.Base,
    [
        new(StationType.TankShootingRange, RoadSide.East, 0) { Activity = ActivityKind.Jump },
        new(StationType.TankSlalom, RoadSide.West, 1) { Activity = ActivityKind.Ride, TrackGap = NextPlease },
        new(StationType.TankBridge, RoadSide.East, 2) { Activity = ActivityKind.Bridge, TrackGap = NextPlease },
        new(StationType.TankLongShot, RoadSide.East, 3),
        new(StationType.TankIronDrift, RoadSide.West, 4) { Activity = ActivityKind.Drift, TrackGap = NextPlease },
        new(StationType.TankHellPit, RoadSide.East, 4),
    ])
    {
        Song = Songs.ToyArmy,
        Course = [new(.6f, -69.15f), new(.4f, -56), new(-1, -38), new(-.4f, -18), new(1, 4), new(1.4f, 24), new(1.4f, 50)],
        Gate = new(new(Slide.Model, 0, Slide.Foot) { Room = 9, Arrives = Debut.Drops }, Slide.Curtain) { Threshold = 2 },
        Sections = 0, Signs = [], Lamp = CrayonLamp.Model,
        Ground = map => new("playground") { GroundView.Make(map), Camouflage.Around(map).Standing() },
        Road = map => new("running track") { RoadView.Make(map), TyreEdge.Along(map, Crossing).Standing(), SlalomCourse.Of(map.Sites[1]) },
        Wilds = new() { Trees = .55f, Bushes = .6f, Stones = .3f, Mesas = .55f, Valley = 10, Hills = .5f, Seed = 5, Clearings = [new(-9.5f, 24, 5), new(12, -65, 6)] },
        Money = new(PlaygroundIcons.ChocolateCoin), Visitors = ToyTanks.Customers, Passing = ToyTanks.Customers, Workers = PlaygroundHosts.Helpers,
        Emblem = Elephant.Head,
        MainBuilding = new(TidyUp.Model, -11, -22) { Room = 7, Arrives = Debut.Drops },
        Sights =
        [
            new(LaneNumber.Of("1"), -RoadCourse.Lane, 30) { Room = 0 }, new(LaneNumber.Of("2"), RoadCourse.Lane, -26) { Room = 0 },
            new(DuckCrossing.Model, 0, Crossing) { Room = 0 },
            new(Valet.Model, -10.2f, 18.9f, 6) { Room = 4.5f }, new(Valet.Parked, -9.9f, 18.6f, 28) { Room = 0, Arrives = Debut.Falls(14) },
            new(TinDucks.Place, -21.2f, -27.5f, 4) { Room = 5, Arrives = Debut.PopsOut },
            new(TrainSet.Model, -13, 32.5f) { Room = 5.5f, Arrives = Debut.PopsOut },
            new(Sandbox.Model, 13, 30, -6) { Room = 4.5f, Arrives = Debut.PopsOut },
            new(DuckSlide.Model, -12, -34) { Room = 5, Arrives = Debut.PopsOut },
            new(ToySoldier.Waving, 20.5f, 22, -8) { Room = 1.5f }, new(ToySoldier.Aiming, -18.6f, -14, 12) { Room = 1.5f },
            new(ToySoldier.Waving, -7.4f, -62.5f, 10) { Room = 1.5f },
        ],
    };
}
