using System.Numerics;

namespace Events;

/// <summary>The picture of an event's invitation: June comes out of the event's landmark, and one of the hosts explains it.</summary>
/// <param name="Gesture">June's gesture: a trigger of the animator.</param>
public sealed record WayOut(string Gesture, Emotion Mood)
{
    /// <summary>The distance from the camera to June, from June to the landmark, and the height of the picture there, in metres.</summary>
    const float Distance = 17, Behind = 14, High = 13.5f;

    /// <summary>The sun stands lower than in the level, so that it shines into faces.</summary>
    static readonly Vector3 UnderHats = new(-.55f, .62f, 1);

    const float CarWidth = 3.6f, PersonSize = 2.25f, Pitch = 4.5f;

    /// <summary>The direction of June's car, in degrees. At 180 it faces the player.</summary>
    public float Heading { get; init; } = 162;

    /// <summary>Things that grow, hang and fly around June. The drive into the level doesn't show them.</summary>
    public Prop? Around { get; init; }

    /// <summary>Weather that fills only this picture, and not a whole level.</summary>
    public static Node Air(ParticleSystem weather, Vector3 size, Vector3 middle)
    {
        weather.Shape = new(EmitterKind.Box) { Scale = size, Position = middle };
        return weather.Always();
    }

    /// <summary>The meshes of the picture that take long to build.</summary>
    internal static IEnumerable<Mesh> Models(LevelEvent live) =>
    [
        live.Look.Ride.Car.Mesh(live.Look.Ride.Paint),
        .. new[] { live.Plan.Gate!.Landmark.Prop, live.Look.Way.Horizon, live.WayOut.Around }.OfType<Prop>()
            .SelectMany(prop => prop.Standing().All<MeshRenderer>()).Select(part => part.Mesh).OfType<Mesh>(),
    ];

    internal ModelView At(LevelEvent live)
    {
        var (way, landmark) = (live.Look.Way, live.Plan.Gate!.Landmark.Prop.Standing().Placed(0, 0, -Behind, 0, live.Look.Way.Size));
        // The landmark's own sign is left out, since the title says the same.
        landmark.Find(EventPoster.NameBoard)?.Destroy();
        var (car, feet) = live.Look.Ride.Standing(CarWidth, Heading);
        var (kit, host) = (new Kit(), live.Hosts[0]);
        var scene = new Node("arrival")
        {
            WayInRoad.Of(way with { Litter = null }, 0), landmark,
            new Node("ride") { car, kit.Actor(Cast.June, feet, 174, PersonSize, Gesture, Mood) }.Placed(-2.1f),
            kit.Actor(host, new(2.7f, 0, 3), 192, PersonSize, "Explain", host.Mood),
        };
        if (way.Horizon is { } horizon)
            scene.Add(horizon.Standing().Placed(0, 0, -Behind));
        if (Around is not null)
            scene.Add(Around.Standing());
        return new(scene)
        {
            Lighting = WayIn.LightOf(live.Plan) with { ToSun = UnderHats }, Pitch = Pitch, FieldOfView = float.RadiansToDegrees(2 * MathF.Atan(High / 2 / Distance)),
            Width = High * EventWorld.Narrow, Middle = new(0, 6.65f, 0), LargestDetailed = 1536, IsLively = true,
        };
    }
}
