using System.Numerics;

namespace Game;

/// <summary>June on the last stretch before an event, in whatever drives there. Its landmark stands behind her.</summary>
sealed class WayIn : Component
{
    /// <summary>Metres from the camera to June, and from her to the landmark.</summary>
    const float Distance = 15.5f, Behind = 21;

    /// <summary>Metres: the height of the picture at June's place, the height of the camera, and the width of her car.</summary>
    const float High = 15.2f, Eye = 8.4f, CarWidth = 3.7f;

    const float Pitch = 10, JuneSize = 2.25f, Heading = 194, Speed = 26;

    /// <summary>Metres by which everything stands higher, because the meter hides what is below June.</summary>
    const float Lift = .95f;

    readonly ModelView _view;
    readonly Node _landmark;
    readonly float _size;

    public WayIn(IEventLevel level, bool isReturning)
    {
        var (way, scene) = (level.Look.Way, new Node("way in"));
        _size = way.Size;
        _landmark = level.Plan.Gate?.Landmark.Prop.Standing() ?? new("nothing");
        scene.Add(WayInRoad.Of(way, Speed), _landmark.At(0, 0, -Behind), Ride(level.Look.Ride, isReturning));
        if (way.Horizon is { } horizon)
            scene.Add(horizon.Standing().At(0, 0, -Behind));
        _view = Kit.Make("view", new ModelView(scene)
        {
            Lighting = LightOf(level.Plan), Pitch = Pitch, LargestDetailed = 1536, IsLively = true,
        }).Fill();
    }

    /// <summary>The light of the level, for a camera before its landmark.</summary>
    internal static Lighting LightOf(LevelPlan plan) => plan.Light with { HazeFits = null, HazeStart = 40, HazeEnd = 190, Rim = .8f, Fog = null };

    /// <summary>Builds on other threads what takes longest.</summary>
    public static void Prepare(IEventLevel level) => _ = (level.Plan.Gate?.Landmark.Prop.Mesh, level.Look.Way.Horizon?.Mesh);

    /// <summary>How near the landmark seems, from 0 for far away to 1 for right behind June.</summary>
    public float Nearness { set => _landmark.Transform.LocalScale = new(_size * (.86f + .2f * value)); }

    protected override void OnCreate() => Node.Add(_view);
    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        // A wide window is low: there she stands nearer, and the landmark with her.
        var high = Lying.IsNow ? High * .92f : High;
        _view.Middle = new(0, Eye - Lift - Distance * MathF.Tan(float.DegreesToRadians(Pitch)), 0);
        _view.Open(new(high * Rect.Width / Math.Max(1, Rect.Height), high), Distance);
    }

    static Node Ride(EventRide ride, bool isReturning)
    {
        var (car, place) = ride.Standing(CarWidth, Heading);
        var look = isReturning ? Cast.June : Cast.June with { Hat = null };
        var june = new Kit().Actor(look, place, isReturning ? 180 : 166, JuneSize, isReturning ? "Waving" : "HandsUp", isReturning ? look.Mood : Mood.Surprised);
        var both = new Node("ride") { car, june };
        if (isReturning)
            return both;
        june.Find(Physique.Head)!.Add(new Node("gaze") { new HatWatcher() });
        both.Add(LooseHat.Flying(place + new Vector3(0, 1.3f * JuneSize, 0), new(2.3f, 1.3f, .3f), JuneSize * .8f));
        return both.Doing(time => new(new(0, .08f * MathF.Sin(time * 9), 0), Rotations.Euler(0, 0, 1.4f * MathF.Sin(time * 3.1f))));
    }
}

/// <summary>Turns June's head after the hat that she has lost.</summary>
sealed class HatWatcher : Component
{
    protected override void OnLateUpdate() => Node.Parent!.Transform.LocalRotation *= Rotations.Euler(-10, -24, -6);
}
