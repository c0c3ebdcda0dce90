using System.Numerics;
using Gallery;
using Robot;

namespace Events;

/// <summary>A world from its first day to its best, its opening, its customers, each of its houses at work, and its corners from close by.</summary>
/// <param name="name">Before the names of all its exhibits.</param>
abstract class WorldExhibits(string name, LevelPlan plan) : IExhibits
{
    /// <summary>Places worth a close look: the ground in the middle of the picture, and how far away that is.</summary>
    protected abstract IEnumerable<(string Name, float East, float Z, float Distance)> Corners { get; }

    /// <summary>Between the landmark and whoever photographs it.</summary>
    protected virtual float PhotoDistance => 26;

    /// <summary>The heights of the photographer's camera, and of what is in the middle of the picture.</summary>
    protected virtual (float Eye, float Middle) PhotoHeights => (7.5f, 5);

    /// <summary>The sky behind the landmark, which the game itself never shows: its colours from above down to the horizon, the last one that of the haze.</summary>
    protected abstract IReadOnlyList<Color> PhotoSky { get; }

    public IEnumerable<Exhibit> List()
    {
        yield return new(name, $"{name}-fresh", game => ShowAll(game, Play(game, open: 0)));
        yield return new(name, $"{name}-half-built", game => ShowAll(game, Play(game, open: (plan.Plots.Count + 1) / 2, level: 25)));
        yield return new(name, $"{name}-complete", game => ShowAll(game, Play(game, plan.Plots.Count)));
        yield return new(name, $"{name}-renovated", game =>
        {
            var level = Play(game, plan.Plots.Count);
            foreach (var house in level.Node.All<BuildingView>())
                house.Look = BuildingLook.Renovated;
            ShowAll(game, level);
        });
        yield return new(name, $"{name}-opening", game =>
        {
            var level = Play(game, open: 0);
            ShowAll(game, level);
            Arrival.PlayAll(level, wait: 1);
        });
        yield return new(name, $"{name}-customers", Park);
        yield return new(name, $"{name}-poster", Photograph);
        foreach (var (corner, east, z, distance) in Corners)
            yield return new(name, $"{name}-{corner}", game => Look(game, Play(game, plan.Plots.Count), new(new(east, z), distance)));
        foreach (var (number, plot) in plan.Plots.Index())
            yield return new($"{name}-at-work", $"{Business.Model(plot.Business.Type).Name.Replace(' ', '-')}-at-work", game =>
            {
                var level = Play(game, plan.Plots.Count, level: 60);
                Look(game, level, new(new(level.Sites[number].Center.X, level.Sites[number].Center.Z - 1.5f), 50));
            });
    }

    /// <summary>A level whose first businesses are open, and the others for sale.</summary>
    Level Play(Runtime game, int open, int level = 100, LevelPlan? changed = null)
    {
        const double rushHour = 40;
        var drill = new BusinessDrill(changed ?? plan, game, dressed: true);
        foreach (var plot in plan.Plots.Take(open))
        {
            drill.Stats.SetStationLevel(plot.Business, level);
            for (var worker = 0; worker < Math.Min(4, 1 + level / 25); worker++)
                drill.Stats.AddEmployee(plot.Business, worker);
        }
        // Two of three businesses collect by themselves, so that one sees cars with and without coins over them. For a photograph, all do.
        foreach (var business in drill.Businesses.Where(business => changed is not null || business.Site.Number % 3 > 0))
            business.Building.Stat.AutoCollect.Value = true;
        foreach (var box in drill.Level.Node.All<BuildingBoxUI>(includeInactive: false).ToArray())
            box.ForceClick();
        drill.Stats.AddVisitors(open * 4 - drill.Stats.VisitorAmount.CurrentValue);
        game.Loop.On(Phase.Update, () =>
        {
            if (game.Clock.Frame % 600 == 0)
                drill.TapPins();
        }, nameof(WorldExhibits));
        if (open > 0)
            game.Play(rushHour);
        return drill.Level;
    }

    /// <summary>The level as the player first sees it.</summary>
    static void ShowAll(Runtime game, Level level) => Follow(game, level, () => CameraLimits.Of(level.Map, _ => true, game.Screen.Size).Start);

    /// <summary>
    /// The world's landmark from the road, for billboards and shops, with nothing in front of it. The game keeps these as files, made by
    /// <c>-- swamp-poster --size 1000x1000 --shot assets/pictures/swamp.jpg</c>, and writes the words of <see cref="EventPoster.Words"/> onto them.
    /// </summary>
    void Photograph(Runtime game)
    {
        const float lens = 38;
        game.Scenes.Active.Add(new Node("boards") { new EmptyBoards("S.S. ALLEGEDLY") });
        // Without lamps: they stand in front.
        var level = Play(game, plan.Plots.Count, changed: plan with { Lamp = new("no lamp", static _ => { }), Signs = [] });
        level.Node.Find(EventPoster.NameBoard)?.Destroy();
        foreach (var house in level.Node.All<BuildingView>())
            house.Look = BuildingLook.Built;
        var landmark = plan.Gate!.Landmark.PlaceOn(level.Map);
        var (eye, middle) = (landmark + new Vector3(0, PhotoHeights.Eye, PhotoDistance), landmark + new Vector3(0, PhotoHeights.Middle, 0));
        var horizon = .5f - (PhotoHeights.Eye - PhotoHeights.Middle) / PhotoDistance / MathF.Tan(float.DegreesToRadians(lens / 2)) / 2;
        var beyond = (int)MathF.Round((PhotoSky.Count - 1) / horizon) - PhotoSky.Count + 1;
        var camera = new Node("camera") { new Camera { Lighting = plan.Light with { Heaven = [.. PhotoSky, .. Enumerable.Repeat(PhotoSky[^1], beyond)] }, Lens = new(lens, 1, 600) } };
        camera.Transform.SetPose(eye, Rotations.Look(middle - eye));
        game.Scenes.Active.Add(camera);
    }

    static void Look(Runtime game, Level level, LevelView view) => Follow(game, level, () => view);

    /// <param name="view">Asked in each frame, since the window may get another shape.</param>
    static void Follow(Runtime game, Level level, Func<LevelView> view)
    {
        var camera = new Camera { Lighting = level.Plan.Light };
        game.Scenes.Active.Add(new Node("camera") { camera });
        game.Loop.On(Phase.BeforeDraw, Fit, nameof(WorldExhibits));
        Fit();

        void Fit()
        {
            var pose = ScreenFit.Fit(view().Pose, game.Screen.Aspect);
            camera.Lens = pose.Lens;
            camera.Transform.SetPose(pose.Position, pose.Rotation);
        }
    }

    /// <summary>One of each kind of car that drives there, side by side on an empty road.</summary>
    void Park(Runtime game)
    {
        var level = LevelBuilder.Build(plan with { HasPassingTraffic = false });
        foreach (var house in level.Node.All<BuildingView>())
            house.Look = BuildingLook.Built;
        game.Scenes.Active.Add(level.Node);
        foreach (var (i, kind) in plan.Visitors.Pairs.Concat(plan.Passing.Pairs).Select(pair => pair.Kind).DistinctBy(kind => kind.Model.Name).Index())
        {
            var (model, paint) = (kind.Model, CarPaint.All[i]);
            var car = new Node(model.Name) { new MeshRenderer { Mesh = model.Mesh(paint), Material = SignPainter.Material, Tint = paint.Body, Moves = true } };
            car.Add(model.Life());
            level.Node.Add(car.At(i % 2 * 3.6f - .4f, 0, i / 2 * 5).Turned(160 + i * 20));
        }
        Look(game, level, new(new(1.5f, 5), 34));
    }
}
