using System.Numerics;
using Robot;

namespace Gallery;

/// <summary>Whole levels with their traffic, as the player sees them.</summary>
sealed class Levels : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        foreach (var land in Land.All)
            yield return new("levels", land.Name.ToLowerInvariant(), game => Show(game, Full(land), 40));
        foreach (var activity in Enum.GetValues<ActivityKind>().Skip(1))
            yield return new("tracks", activity.ToLowerCaseWithSeparator('-') + "-track", game => ShowTrack(game, activity));
        yield return new LevelExhibit("levels", "horizon", level =>
            level.Get<MCamera>().SetSceneCamera(level.Get<Infos>().All<WaystallBuilding>()[0].Transform, new(40, 13, -24)));
        yield return new LevelExhibit("levels", "collecting", Collect);
        yield return new("levels", "ride", Ride);
        yield return new("levels", "winding-road", game => Show(game, RandomPlans.Make(12), 12));
        yield return new("levels", "unpaved", game => Show(game, RandomPlans.Make(6), 12, paved: false));
    }

    static LevelPlan Full(Land land) => new(land.Name, land,
    [
        new(StationType.GasStation, RoadSide.West, 1), new(StationType.Burgers, RoadSide.East, 1), new(StationType.CarWash, RoadSide.West, 2),
        new(StationType.Toilet, RoadSide.East, 2), new(StationType.Taco, RoadSide.West, 0), new(StationType.TireService, RoadSide.East, 0),
        new(StationType.Motel, RoadSide.West, 3), new(StationType.CarService, RoadSide.East, 3),
    ]) { Coast = land == Land.California ? RoadSide.West : null };

    /// <summary>The moment after a tap on a coin, and on the worker who earned it.</summary>
    static void Collect(Scope level)
    {
        var (game, stats, station) = (Runtime.Current, level.Get<MLevelStats>().Stats, level.Get<Infos>().All<WaystallBuilding>()[0]);
        stats.SetStationLevel(station.Station, 9);
        stats.AddEmployee(station.Station, 0);
        level.Get<SUnpackingV1>().GetBoxUI(station.Station.Type)!.ForceClick();
        game.Play(30);
        station.UniqueEmployees[0].Node.Require<PushableCharacterInfo>().InvokePush();
        level.Get<SStationIncome>().ForceHandCollect(station);
    }

    static void ShowTrack(Runtime game, ActivityKind activity)
    {
        var site = new TrafficDrill(RandomPlans.ProvingGround(activity), 6, game, dressed: true).Level.Sites[0];
        var middle = site.At(activity == ActivityKind.Jump ? -7 : -3, (site.Entry + site.Exit) / 2);
        var (camera, pose) = (new Node("camera") { new Camera { Lighting = Land.Nevada.Light } }, new LevelView(new(middle.X, middle.Z), 90).Pose);
        camera.Transform.SetPose(pose.Position, pose.Rotation);
        game.Scenes.Active.Add(camera);
    }

    /// <summary>Follows the only visitor with the camera.</summary>
    static void Ride(Runtime game)
    {
        var drill = new TrafficDrill(new("ride", Land.Nevada, [new(StationType.TireService, RoadSide.West, 0)]), 1, game, dressed: true);
        var (camera, rotation) = (new Node("camera") { new Camera { Lighting = Land.Nevada.Light } }, Rotations.Euler(32, -40));
        game.Scenes.Active.Add(camera);
        game.Loop.On(Phase.LateUpdate, () =>
        {
            if (drill.Cars is [var car, ..])
                camera.Transform.SetPose(car.MovableTransform.Position - Vector3.Transform(-Vector3.UnitZ, rotation) * 24, rotation);
        }, "ride");
    }

    static void Show(Runtime game, LevelPlan plan, int visitors, bool paved = true)
    {
        var drill = new TrafficDrill(plan, visitors, game, dressed: true);
        var camera = new Node("camera") { new Camera { Lighting = plan.Light } };
        var rotation = Rotations.Euler(46, -6);
        camera.Transform.SetPose(new Vector3(-.8f, 0, -12) - Vector3.Transform(-Vector3.UnitZ, rotation) * 136, rotation);
        game.Scenes.Active.Add(camera);
        if (paved)
            return;
        foreach (var segment in drill.Level.RoadSegments)
            segment.Disable();
    }
}
