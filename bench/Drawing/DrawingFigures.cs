using Art;
using System.Numerics;
using Engine;
using Game;

namespace Bench;

/// <summary>What a frame takes with a full level and sixty cars on the move.</summary>
static class DrawingFigures
{
    const int Cars = 60, Width = 720, Height = 1280;

    static readonly LevelPlan Level = new("bench", Land.Nevada,
    [
        new(StationType.GasStation, RoadSide.West, 0), new(StationType.Toilet, RoadSide.East, 0),
        new(StationType.Burgers, RoadSide.West, 1), new(StationType.CarWash, RoadSide.East, 1),
        new(StationType.TireService, RoadSide.West, 2), new(StationType.Motel, RoadSide.East, 2),
        new(StationType.Taco, RoadSide.West, 3), new(StationType.CarService, RoadSide.East, 3),
        new(StationType.Laundry, RoadSide.West, 4), new(StationType.ChargingStation, RoadSide.East, 4),
    ]);

    public static async IAsyncEnumerable<Figure> MeasureAsync()
    {
        using var game = new Runtime();
        var camera = new Camera();
        OpenLevel(game, camera);
        var sight = new SeenWorld();
        void Prepare()
        {
            game.Step();
            sight.Look(game.World, game.Ui, camera.View, camera.Layers, game.Clock.UnscaledTime, Height, keepAll: false);
        }
        yield return new($"play a frame and list its draws, {Cars} cars", await Measure.MedianAsync(Prepare), "ms", 2);

        using var window = new Engine.Window("bench", Width, Height, hidden: true);
        using var renderer = new FrameRenderer(window, game);
        void Frame()
        {
            game.Step(draw: true);
            window.Present();
        }
        // The picture of what rests is complete after some frames.
        await Measure.MedianAsync(Frame, 60);
        using var bare = new BareLoop(window, sight, camera.View, game.World.Lighting);
        // By turns, so that whatever else the machine does slows both.
        var (whole, alone) = (new List<double>(), new List<double>());
        for (var i = 0; i < 100; i++)
        {
            whole.Add(await Measure.MedianAsync(Frame, 1));
            alone.Add(await Measure.MedianAsync(bare.Frame, 1));
        }
        yield return new("the same draws without the engine", Middle(alone), "ms");
        yield return new("a whole frame", Middle(whole), "ms", 16.7);

        var garbage = new List<double>();
        for (var i = 0; i < 21; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Frame();
            garbage.Add(GC.GetAllocatedBytesForCurrentThread() - before);
        }
        yield return new("memory that a frame leaves behind", Middle(garbage), "B", 0);
    }

    /// <summary>A window that lies has half as many pixels again, and shows more land.</summary>
    public static async IAsyncEnumerable<Figure> MeasureWideAsync()
    {
        const int frames = 100;
        foreach (var (width, height) in new[] { (Width, Height), (1600, 900) })
        {
            using var game = new Runtime();
            OpenLevel(game, new());
            game.Screen.Resize(width, height);
            using var window = new Engine.Window("bench", width, height, hidden: true);
            using var renderer = new FrameRenderer(window, game);
            void Frame()
            {
                game.Step(draw: true);
                window.Present();
            }
            await Measure.MedianAsync(Frame, 60);
            var before = Environment.CpuUsage.TotalTime;
            yield return new($"a whole frame at {width}x{height}", await Measure.MedianAsync(Frame, frames), "ms");
            // Without a graphics card, the processors draw. Other programs disturb their working time less than the clock.
            yield return new("  what all processors do for it", (Environment.CpuUsage.TotalTime - before).TotalMilliseconds / (frames + frames / 3), "ms");
        }
    }

    static double Middle(List<double> values) => values.Order().ElementAt(values.Count / 2);

    static void OpenLevel(Runtime game, Camera camera)
    {
        game.Screen.Resize(Width, Height);
        // Time is simulated here, so that the renderer would take any machine for a quick one and draw more than the bare loop.
        game.Display.SetQuality(QualityLevel.Low.Name);
        var scene = game.Scenes.Active;
        scene.Add(LevelBuilder.Build(Level));
        for (var i = 0; i < Cars; i++)
        {
            var paint = CarPaint.All[i % CarPaint.All.Count];
            var car = new Node("car")
            {
                new MeshRenderer { Mesh = Art.Cars.All[i % Art.Cars.All.Count].Mesh(paint), Tint = paint.Body, Moves = true }, new GroundShadow(), new Driver(),
            };
            car.Transform.LocalPosition = new(-12 + i % 6 * 4.8f, .1f, 25 - i / 6 * 9);
            scene.Add(car);
        }
        var node = new Node("camera") { camera };
        node.Transform.LocalRotation = Rotations.Euler(46, -6);
        node.Transform.LocalPosition = new Vector3(0, 0, -12) - node.Transform.Forward * 136;
        scene.Add(node);
    }

    sealed class Driver : Component
    {
        protected internal override void OnUpdate() => Transform.LocalPosition -= new Vector3(0, 0, Clock.Delta);
    }
}
