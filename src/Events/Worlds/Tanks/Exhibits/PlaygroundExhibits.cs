using System.Numerics;
using Gallery;
using Robot;

namespace Events;

/// <summary>The playground of the tanks, from its first day to its best, and what there is to watch.</summary>
sealed class PlaygroundExhibits : IExhibits
{
    static readonly (string Name, float East, float Z, float Distance)[] Corners =
        [("crossing", 0, -13, 46), ("tidy-up", -10, -20, 52), ("slide", 0, -66, 78), ("valet", -9, 18, 46), ("duck-slide", -11, -33, 50)];

    public IEnumerable<Exhibit> List()
    {
        yield return new("tanks", "playground-fresh", game => Show(game, open: 0, level: 0, visitors: 3));
        yield return new("tanks", "playground-half-built", game => Show(game, open: 3, level: 25, visitors: 8));
        yield return new("tanks", "playground-complete", game => Show(game, open: 6, level: 100, visitors: 22));
        yield return new("tanks", "playground-from-afar", game => Show(game, open: 6, level: 100, visitors: 22, distance: 215, z: -24));
        yield return new("tanks", "playground-played", game =>
        {
            var drill = Play(game, open: 5, level: 60, visitors: 18);
            foreach (var business in drill.Level.Node.All<BuildingComponent>().Take(3))
                business.Renovate();
            game.Play(120);
            Look(drill, new(0, -15), LevelView.Usual);
        });
        yield return new("tanks", "toy-tanks", Line);
        yield return new("tanks", "playground-opening", game =>
        {
            var drill = Play(game, open: 0, level: 0, visitors: 3);
            Look(drill, new(0, -22), LevelView.Usual);
            Arrival.PlayAll(drill.Level, wait: .3f);
        });
        foreach (var site in Playground.Plan.Plots.Select((plot, number) => (plot.Business, number)))
            yield return new("tanks", Business.Model(site.Business.Type).Name.Replace(' ', '-'), game => Visit(game, site.number));
        foreach (var (name, east, z, distance) in Corners)
            yield return new("tanks", $"playground-{name}", game => Look(Play(game, 6, 100, 22), new(east, z), distance));
    }

    /// <summary>The customers, side by side.</summary>
    static void Line(Runtime game)
    {
        foreach (var (i, pair) in ToyTanks.Customers.Pairs.Index())
        {
            var paint = CarPaint.All[i * 3 + 1];
            var tank = new Node("tank") { new MeshRenderer { Mesh = pair.Kind.Model.Mesh(paint), Material = SignPainter.Material, Tint = paint.Body } };
            game.Scenes.Active.Add(tank.At(i * 3.4f - 3.4f, 0).Turned(150));
        }
        game.Scenes.Active.Add(new Prop("ground", mesh => mesh.Flat(Side.Lying(default, 90, 90), PlaygroundLand.Base.Ground)).Standing());
        var (camera, rotation) = (new Node("camera") { new Camera { Lighting = Playground.Plan.Light } }, Rotations.Euler(34, 0));
        camera.Transform.SetPose(Vector3.Transform(Vector3.UnitZ, rotation) * 17 + new Vector3(0, .8f, 0), rotation);
        game.Scenes.Active.Add(camera);
    }

    static void Show(Runtime game, int open, int level, int visitors, float distance = LevelView.Usual, float z = -15) =>
        Look(Play(game, open, level, visitors), new(0, z), distance);

    /// <summary>One business at work, from close by.</summary>
    static void Visit(Runtime game, int number)
    {
        var drill = Play(game, 6, 100, 22);
        var place = drill.Level.Sites[number].Center;
        Look(drill, new(place.X, place.Z - 1.5f), 50);
    }

    static BusinessDrill Play(Runtime game, int open, int level, int visitors)
    {
        var drill = new BusinessDrill(Playground.Plan, game, dressed: true);
        drill.Level.Node.Add(new NextPlease());
        foreach (var plot in Playground.Plan.Plots.Take(open))
        {
            drill.Stats.SetStationLevel(plot.Business, level);
            for (var i = 0; i < Math.Min(4, 1 + level / 25); i++)
                drill.Stats.AddEmployee(plot.Business, i);
        }
        foreach (var business in drill.Businesses)
            business.Building.Stat.AutoCollect.Value = true;
        foreach (var box in drill.Level.Node.All<BuildingBoxUI>(includeInactive: false).ToArray())
            box.Node.All<Button>().First().Click();
        drill.Stats.AddVisitors(visitors - drill.Stats.VisitorAmount.CurrentValue);
        if (open > 0)
            game.Play(40);
        return drill;
    }

    static void Look(BusinessDrill drill, Vector2 ground, float distance)
    {
        var (camera, pose) = (new Node("camera") { new Camera { Lighting = Playground.Plan.Light } }, new LevelView(ground, distance).Pose);
        camera.Transform.SetPose(pose.Position, pose.Rotation);
        drill.Game.Scenes.Active.Add(camera);
    }
}
