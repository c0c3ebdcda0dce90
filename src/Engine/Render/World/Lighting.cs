using System.Numerics;

namespace Engine;

/// <summary>The light, the air and the sky of a place. Colours are linear and may exceed 1.</summary>
public sealed record Lighting
{
    /// <summary>Under a clear sky in red, dry land.</summary>
    public static readonly Lighting Desert = new();

    /// <summary>Cooler, between green hills.</summary>
    public static readonly Lighting Forest = new()
    {
        Sun = new Vector3(1, .92f, .76f) * 3, Bounce = new Vector3(.50f, .66f, .40f) * .50f,
        Haze = new Vector3(.70f, .88f, .95f) * 1.3f, Heaven = [Color.Hex(0xB9D7E2)],
    };

    /// <summary>Bright, with a blue haze over the sea.</summary>
    public static readonly Lighting Coast = new()
    {
        Sun = new Vector3(1, .90f, .72f) * 3.35f, Bounce = new Vector3(.90f, .74f, .52f) * .52f,
        Haze = new Vector3(.66f, .90f, 1) * 1.3f, Heaven = [Color.Hex(0xAEE0F2)],
    };

    /// <summary>The last hour before dusk, for pictures of a whole scene.</summary>
    public static readonly Lighting GoldenHour = new()
    {
        ToSun = new(-.78f, .46f, .62f), Sun = new Vector3(1, .74f, .46f) * 3.5f, Sky = new Vector3(.66f, .58f, 1) * .92f,
        Bounce = new Vector3(1, .50f, .42f) * .62f, Haze = new(1, .50f, .36f), HazeAmount = .65f, HazeStart = 58, HazeEnd = 230,
        HazeFits = null, Surfaces = new(.8f), Rim = .9f,
        Heaven = [Color.Hex(0x3F55C4), Color.Hex(0x8E62CC), Color.Hex(0xF07A9A), Color.Hex(0xFFA868), Color.Hex(0xFFDC8A)],
    };

    /// <summary>For a single thing on a plain ground: a car, a building, a chest.</summary>
    public static readonly Lighting Display = new() { ToSun = new(-.62f, 1, .62f), HazeAmount = 0 };

    /// <summary>For faces: light from the front and a bright rim.</summary>
    public static readonly Lighting Portrait = new()
    {
        ToSun = new(-.62f, .48f, 1), Surfaces = new(.77f, .78f, .84f), Rim = 1, HazeAmount = 0, ContactShadows = false,
    };

    /// <summary>Points from the ground to the sun, of any length.</summary>
    public Vector3 ToSun { get; init; } = new(-.72f, 1, .56f);

    public Vector3 Sun { get; init; } = new Vector3(1, .84f, .62f) * 3.35f;

    /// <summary>What falls on surfaces from above, and from the ground below.</summary>
    public Vector3 Sky { get; init; } = new Vector3(.52f, .66f, 1) * .80f;
    public Vector3 Bounce { get; init; } = new Vector3(.95f, .55f, .36f) * .52f;

    /// <summary>Multiplies the colour of every surface.</summary>
    public Vector3 Surfaces { get; init; } = Vector3.One;

    /// <summary>A light along the edges that face away, from behind on the right.</summary>
    public float Rim { get; init; }

    /// <summary>How strongly lamps and neon signs light what is around them. For the night.</summary>
    public float Glow { get; init; }

    /// <summary>Light what is near them, walls too. For places without a sun. Only the first twelve count.</summary>
    public IReadOnlyList<NearLamp> Lamps { get; init; } = [];

    /// <summary>Lacquer and polished metal mirror a photographer's studio. For things seen from close by.</summary>
    public bool IsStudio { get; init; }

    public Vector3 Haze { get; init; } = new Vector3(1, .70f, .50f) * 1.25f;
    public float HazeAmount { get; init; } = .42f;

    /// <summary>Metres from the camera to where haze begins and where it is full.</summary>
    public float HazeStart { get; init; } = 128;
    public float HazeEnd { get; init; } = 240;

    /// <summary>
    /// The distance between camera and ground for which these metres are meant; both grow with it. None for a camera that stays put.
    /// </summary>
    public float? HazeFits { get; init; } = 136;

    /// <summary>Hides what is far away, instead of the haze.</summary>
    public Fog? Fog { get; init; }

    /// <summary>Darkens the foot of walls and the space beneath roofs.</summary>
    public bool ContactShadows { get; init; } = true;

    /// <summary>Behind everything, from the top of the picture to the bottom.</summary>
    public IReadOnlyList<Color> Heaven { get; init; } = [Color.Hex(0xF0BE8C)];
}
