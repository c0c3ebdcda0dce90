using System.Numerics;
using Gallery;
using Robot;

namespace Events;

/// <summary>The bayou from its first evening on, its houses at work, and who comes there.</summary>
sealed class SwampExhibits : IExhibits
{
    static readonly StationType[] Types = [.. Swamp.Plan.Plots.Select(plot => plot.Business.Type)];

    public IEnumerable<Exhibit> List()
    {
        yield return new("swamp-level", "swamp-fresh", game => Show(game, open: 0, level: 0, visitors: 0));
        yield return new("swamp-level", "swamp-half-built", game => Show(game, open: 3, level: 20, visitors: 10));
        yield return new("swamp-level", "swamp-complete", game => Show(game, open: 6, level: 60, visitors: 26));
        yield return new("swamp-level", "swamp-played", game =>
        {
            Show(game, open: 6, level: 100, visitors: 30);
            game.Play(90);
        });
        yield return new("swamp-level", "swamp-from-afar", game => Look(game, Show(game, open: 6, level: 60, visitors: 26), new(8, -40), 215));
        yield return new("swamp-level", "swamp-opening", game => Arrival.PlayAll(Show(game, open: 0, level: 0, visitors: 0).Level, wait: 1));
        yield return new("swamp-level", "swamp-island", game => Look(game, Show(game, open: 6, level: 60, visitors: 26), new(0, -3), LevelView.Nearest));
        yield return new("swamp-level", "kevin", game => Look(game, Show(game, open: 6, level: 60, visitors: 26), new(0, -30), LevelView.Nearest));
        foreach (var type in Types)
            yield return new("swamp-houses", $"{Game.Business.Model(type).Name.Replace(' ', '-')}-in-the-swamp", game =>
            {
                var drill = Show(game, open: 6, level: 60, visitors: 26);
                var site = drill.Level.GetSite(type)!;
                Look(game, drill, new(site.Center.X, site.Center.Z - 1), 50);
            });
        yield return new("swamp-level", "airboats", Boats);
    }

    static BusinessDrill Show(Runtime game, int open, int level, int visitors)
    {
        var drill = new BusinessDrill(Swamp.Plan, game, dressed: true);
        foreach (var plot in Swamp.Plan.Plots.Take(open))
        {
            drill.Stats.SetStationLevel(plot.Business, level);
            for (var worker = 0; worker < 3; worker++)
                drill.Stats.AddEmployee(plot.Business, worker);
        }
        foreach (var box in drill.Level.Node.All<BuildingBoxUI>(includeInactive: false).ToArray())
            box.Node.All<Button>().First().Click();
        drill.Stats.AddVisitors(visitors - drill.Stats.VisitorAmount.CurrentValue);
        foreach (var business in drill.Businesses)
            business.Building.Stat.AutoCollect.Value = true;
        Look(game, drill, new(-.8f, -11), LevelView.Usual);
        return drill;
    }

    static void Look(Runtime game, BusinessDrill drill, Vector2 ground, float distance)
    {
        var camera = game.Scenes.All<Camera>().FirstOrDefault();
        if (camera is null)
            game.Scenes.Active.Add(new Node("camera") { (camera = new Camera { Lighting = drill.Level.Plan.Light }) });
        var pose = new LevelView(ground, distance).Pose;
        camera.Transform.SetPose(pose.Position, pose.Rotation);
    }

    static void Boats(Runtime game)
    {
        foreach (var (i, pair) in Airboats.Guests.Pairs.Index())
        {
            var (paint, model) = (CarPaint.All[i], pair.Kind.Model);
            var boat = new Node("airboat") { new MeshRenderer { Mesh = model.Mesh(paint), Material = SignPainter.Material, Tint = paint.Body } };
            boat.Add(model.Life());
            game.Scenes.Active.Add(boat.At(i % 3 * 4 - 4, 0, i / 3 * 6 - 7).Turned(150 + i % 3 * 20));
        }
        game.Scenes.Active.Add(new Prop("ground", mesh => mesh.Flat(Side.Lying(new(0, .12f, 0), 90, 90), Finish.Satin(SwampWater.Shallow))).Standing());
        var (camera, rotation) = (new Node("camera") { new Camera { Lighting = Swamp.Plan.Light } }, Rotations.Euler(40, 0));
        camera.Transform.SetPose(Vector3.Transform(Vector3.UnitZ, rotation) * 44 + new Vector3(0, 1, 0), rotation);
        game.Scenes.Active.Add(camera);
    }
}
