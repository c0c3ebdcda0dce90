using System.Numerics;
using Gallery;
using Robot;

namespace Events;

/// <summary>The city from end to end, its houses at work, and who flies there.</summary>
sealed class StarCityExhibits : IExhibits
{
    /// <summary>From where one sees all of it.</summary>
    static readonly Vector2 Middle = new(0, -8);
    const float Whole = 146;

    public IEnumerable<Exhibit> List()
    {
        yield return new("star-city", "star-city-fresh", game => Look(game, Built(game, BuildingLook.Empty), Middle, Whole));
        yield return new("star-city", "star-city-half-built", game => Look(game, Play(game, 40, 12, 3), Middle, Whole));
        yield return new("star-city", "star-city-played", game => Look(game, Play(game, 60, 35, 18, 9, 2), Middle, Whole));
        yield return new("star-city", "star-city-complete", game => Look(game, Play(game, 100, 100, 100, 100, 100, 100), Middle, Whole));
        yield return new LevelExhibit("star-city", "star-city-welcome", level =>
        {
            // Whoever is still at the very first pump isn't welcomed anywhere.
            PrefsManager.SetInt(PrefKeys.LevelNumber, 1);
            level.Get<MSceneLoader>().LoadLevelEventLevel(level.All<IEventLevel>().Single(place => place.Plan == StarCity.Plan));
        });
        yield return new("star-city", "star-city-renovated", game => Look(game, Built(game, BuildingLook.Renovated), Middle, Whole));
        yield return new("star-city", "star-city-from-close-by", game => Look(game, Play(game, 100, 100, 100, 100, 100, 100), new(1, -19), LevelView.Nearest + 4));
        yield return new("star-city", "star-city-saucers", Park);
        yield return new("star-city", "star-city-clerk", game => Look(game, Built(game, BuildingLook.Built), new(10.5f, -38.5f), 44));
        foreach (var plot in StarCity.Plan.Plots)
            yield return new("star-city", $"{Business.Model(plot.Business.Type).Name.Replace(' ', '-')}-in-space", game => Work(game, plot.Business.Type));
    }

    /// <param name="levels">Of the businesses that are open.</param>
    static Level Play(Runtime game, params ReadOnlySpan<int> levels)
    {
        var drill = new BusinessDrill(StarCity.Plan, game, dressed: true);
        foreach (var (i, plot) in StarCity.Plan.Plots.Take(levels.Length).Index())
        {
            drill.Stats.SetStationLevel(plot.Business, levels[i]);
            for (var worker = 0; worker < 1 + levels[i] / 34; worker++)
                drill.Stats.AddEmployee(plot.Business, worker);
        }
        foreach (var box in drill.Level.Node.All<BuildingBoxUI>().ToArray())
            box.ForceClick();
        drill.Stats.AddVisitors(2 * levels.Length);
        Collect(game, drill);
        return drill.Level;
    }

    static Level Built(Runtime game, BuildingLook look)
    {
        var level = LevelBuilder.Build(StarCity.Plan);
        foreach (var lot in level.Node.All<BuildingView>())
            lot.Look = look;
        game.Scenes.Active.Add(level.Node);
        return level;
    }

    static void Work(Runtime game, StationType type)
    {
        var drill = new BusinessDrill(StarCity.Plan with { Plots = [new(type, RoadSide.West, 0)] }, game, dressed: true);
        drill.OpenAll(level: 50, workers: 3, visitors: 4);
        Collect(game, drill);
        var (camera, rotation) = (new Node("camera") { new Camera { Lens = new(24, 1, 300), Lighting = StarCity.Plan.Light } }, Rotations.Euler(44, 8));
        camera.Transform.SetPose(drill.Level.Sites[0].Center + new Vector3(.3f, 2, -.6f)
            + Vector3.Transform(Vector3.UnitZ, rotation) * 49 / MathF.Min(1, game.Screen.Size.X / game.Screen.Size.Y), rotation);
        game.Scenes.Active.Add(camera);
    }

    static void Collect(Runtime game, BusinessDrill drill) => game.Loop.On(Phase.Update, () =>
    {
        if (game.Clock.Frame % 180 == 0)
            drill.TapPins();
    }, nameof(StarCityExhibits));

    static void Park(Runtime game)
    {
        var level = Built(game, BuildingLook.Built);
        foreach (var (i, model) in Saucers.Models.Append(Saucers.Cab).Index())
        {
            var paint = CarPaint.All[i + 1];
            var car = new Node(model.Name) { new MeshRenderer { Mesh = model.Mesh(paint), Material = SignPainter.Material, Tint = paint.Body, Moves = true } };
            level.Node.Add(car.At(i % 2 * 3.6f - .4f, 0, 4 + i / 2 * 5).Turned(180));
            if (model == Saucers.Cab)
                car.Add(Fare.Form.Moving().At(0, 0, 2));
        }
        Look(game, level, new(1.5f, 5), 30);
    }

    static void Look(Runtime game, Level level, Vector2 ground, float distance)
    {
        var (camera, pose) = (new Node("camera") { new Camera { Lighting = level.Plan.Light } }, new LevelView(ground, distance).Pose);
        camera.Transform.SetPose(pose.Position, pose.Rotation);
        game.Scenes.Active.Add(camera);
    }
}
