using System.Numerics;

namespace Game;

/// <summary>Small lights and scraps that liven up the pictures of the interface.</summary>
public static class Ambience
{
    static readonly Curve ComesAndGoes = new(new(0, 0), new(.5f, 1), new(1, 0));

    public static readonly IReadOnlyList<Color> PartyColors =
        [Color.Hex(0xFFD83A), Color.Hex(0xFF5A4E), Color.Hex(0x5CCBFF), Color.Hex(0x8CF05C), Color.Hex(0xFF8AC8), Color.White];

    /// <summary>Stars that light up here and there, turn and go out.</summary>
    public static ParticleSystem Twinkles(Vector2 size, uint color = 0xFFF3B0) => Over(size, new()
    {
        Sprite = Surfaces.Sparkle(color), Rate = 4.8f, Lifetime = (1, 1.2f), StartSpeed = 0, StartSize = (30, 62), SizeOverLife = ComesAndGoes,
        StartAngle = (0, 90), Spin = (140, 180),
    });

    /// <summary>Specks that drift in a sunbeam.</summary>
    public static ParticleSystem Motes(Vector2 size, uint color = 0xFFFFFF) => Over(size, new()
    {
        Sprite = Surfaces.Halo(color), Rate = 6, Lifetime = (2.2f, 3.6f), StartSpeed = (4, 16), StartSize = (9, 26),
        SizeOverLife = ComesAndGoes, Gravity = new(0, 4, 0),
    });

    /// <summary>Scraps of paper that are thrown up once from the lower edge.</summary>
    public static ParticleSystem Confetti(float width, bool playsAtOnce = true) => new()
    {
        PlaysWhenEnabled = playsAtOnce,
        Sprite = Surfaces.Scrap(), Duration = .5f, Bursts = [new(0, 40, 2, .14f)], Lifetime = (1.8f, 3), StartSpeed = (900, 2100), StartSize = (26, 44),
        StartHeight = (14, 26), Palette = PartyColors, StartAngle = (0, 360),
        Spin = (-500, 500), Gravity = new(0, -1500, 0), Drag = 1.1f,
        Shape = new(EmitterKind.Cone) { Radius = width / 2, Angle = 24 },
    };

    /// <summary>Spreads an effect over a rectangle, for as long as that is shown.</summary>
    static ParticleSystem Over(Vector2 size, ParticleSystem lights)
    {
        lights.Shape = new(EmitterKind.Box) { Scale = new(size, 1) };
        lights.Loop = true;
        return lights;
    }
}

partial class Kit
{
    /// <summary>An effect between the parts of a window.</summary>
    public ParticleSystem Effect(ParticleSystem effect) => Make("effect", effect, 0, 0);
}
