using System.Numerics;
using Gallery;
using Robot;

namespace Events;

/// <summary>
/// The quarry before and after, its houses at work, and who drives there. To play it, or to see it after some days:
/// <c>level gem_quarry [--built PERCENT]</c>.
/// </summary>
sealed class QuarryExhibits : IExhibits
{
    static readonly LevelView Everything = new(new(-1.4f, -7.6f), 142);

    public IEnumerable<Exhibit> List()
    {
        yield return new("gems", "gems-fresh", game => Look(game, Built(game), Everything));
        yield return new("gems", "gems-half-built", game => Look(game, Built(game, BuildingLook.Decorated, BuildingLook.Built), Everything));
        yield return new("gems", "gems-renovated", game => Look(game, Built(game, [.. Enumerable.Repeat(BuildingLook.Renovated, 3)]), Everything));
        yield return new("gems", "gems-complete", game => Look(game, new TrafficDrill(Quarry.Plan, 12, game, dressed: true).Level, Everything));
        // A row for: gems-opening --strip 5 --after 1
        yield return new("gems", "gems-opening", game =>
        {
            var level = Built(game);
            Look(game, level, Everything);
            Arrival.PlayAll(level, wait: 1);
        });
        yield return new("gems", "gems-photo", game => Look(game, Built(game), new(new(9, -20), 62)));
        yield return new("gems", "gems-way-in", game =>
        {
            var screen = new LevelEventLoadingFader(QuarryLevel.Event.Look, isReturning: false);
            screen.FadeIn(default).Detach();
            screen.OnProgressUpdated(.6f);
        });
        yield return new("gems", "gems-portraits", ShowPortraits);
        yield return new("gems", "gems-trucks", Park);
        yield return new("gems", "gems-machine", game => Look(game, Built(game), new(new(-11, -21), 62)));
        yield return new("gems", "gems-payday", game => Look(game, Built(game), new(new(11, 12), 62)));
        foreach (var plot in Quarry.Plan.Plots)
            yield return new("gems", $"gems-{Business.Model(plot.Business.Type).Name.Replace(' ', '-')}", game => Work(game, plot.Business.Type));
    }

    /// <param name="looks">Of the businesses in the order in which they open; lots without one are empty.</param>
    static Level Built(Runtime game, params BuildingLook[] looks)
    {
        var level = LevelBuilder.Build(Quarry.Plan with { HasPassingTraffic = false });
        foreach (var lot in level.Node.All<BuildingView>())
            lot.Look = looks.ElementAtOrDefault(lot.Site.Number);
        game.Scenes.Active.Add(level.Node);
        return level;
    }

    static void Work(Runtime game, StationType type)
    {
        var drill = new BusinessDrill(Quarry.Plan, game, dressed: true);
        drill.OpenAll(level: 50, workers: 3, visitors: 12);
        game.Loop.On(Phase.Update, () =>
        {
            if (game.Clock.Frame % 180 == 0)
                drill.TapPins();
        }, nameof(QuarryExhibits));
        var place = drill.Level.GetSite(type)!.Center;
        Look(game, drill.Level, new(new(place.X, place.Z - 1), LevelView.Nearest));
    }

    /// <summary>The houses as windows show them.</summary>
    static void ShowPortraits(Runtime game)
    {
        game.Scenes.Active.Add(new Node("camera") { new Camera { Backdrop = Backdrop.Color, BackdropColor = Color.Hex(0xFFE9B0) } });
        var (canvas, kit) = (Node.Ui("canvas"), new Kit());
        canvas.Add<Canvas>();
        canvas.Add(kit.Grid(2, 620, 560, [.. from plot in Quarry.Plan.Plots from look in new[] { BuildingLook.Built, BuildingLook.Renovated }
            select kit.Building(Business.Model(plot.Business.Type), look, 600).Node]).Fill());
        game.Scenes.Active.Add(canvas);
    }

    static void Park(Runtime game)
    {
        var level = Built(game);
        foreach (var (i, pair) in QuarryTraffic.Trucks.Pairs.Index())
        {
            var (model, paint) = (pair.Kind.Model, CarPaint.All[i]);
            level.Node.Add(new Node(model.Name) { new MeshRenderer { Mesh = model.Mesh(paint), Material = SignPainter.Material, Tint = paint.Body, Moves = true } }
                .At(i % 2 * 3.6f - .4f, 0, i / 2 * 5).Turned(i * 60));
        }
        Look(game, level, new(new(1.5f, 5), 30));
    }

    static void Look(Runtime game, Level level, LevelView view)
    {
        var (camera, pose) = (new Node("camera") { new Camera { Lighting = level.Plan.Light } }, view.Pose);
        camera.Transform.SetPose(pose.Position, pose.Rotation);
        game.Scenes.Active.Add(camera);
    }
}
