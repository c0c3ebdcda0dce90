using System.Numerics;

namespace Game;

/// <summary>The sparkle of what flies and lands.</summary>
static class Glints
{
    static readonly Curve Fade = new(new(0, .2f), new(.25f, 1), new(1, 0));

    /// <summary>Sparkles that a flying thing leaves behind, wherever <see cref="Drop"/> is called.</summary>
    public static ParticleSystem Trail() => new()
    {
        Sprite = Surfaces.Sparkle(0xFFF3B0), PlaysWhenEnabled = false, InWorldSpace = true, Lifetime = (.25f, .5f), StartSpeed = (10, 60),
        StartSize = (18, 40), SizeOverLife = Fade, StartAngle = (0, 90), Spin = (-120, 120), Gravity = new(0, -160, 0),
        Shape = new(EmitterKind.Sphere) { Radius = 30 },
    };

    /// <summary>Flies up all around where something lands.</summary>
    public static ParticleSystem Splash() => new()
    {
        Sprite = Surfaces.Sparkle(0xFFFFFF), PlaysWhenEnabled = false, Lifetime = (.22f, .42f), StartSpeed = (220, 520), Drag = 3,
        StartSize = (22, 44), SizeOverLife = Fade, StartAngle = (0, 90), Spin = (-200, 200), Shape = new(EmitterKind.Sphere) { Radius = 48 },
    };

    /// <summary>Sparkles that fly apart from a whole panel, and sink.</summary>
    public static ParticleSystem Scatter() => new()
    {
        Sprite = Surfaces.Sparkle(0xFFF3B0), PlaysWhenEnabled = false, Lifetime = (.45f, .9f), StartSpeed = (300, 900),
        Drag = 3, StartSize = (34, 80), SizeOverLife = Fade,
        StartAngle = (0, 90), Spin = (-240, 240), Gravity = new(0, -300, 0), Shape = new(EmitterKind.Sphere) { Radius = 130 },
    };

    /// <summary>Sparkles that shoot up and rain down.</summary>
    public static ParticleSystem Fountain() => new()
    {
        Sprite = Surfaces.Sparkle(0xFFE98A), PlaysWhenEnabled = false, Lifetime = (.7f, 1.3f), StartSpeed = (700, 1500),
        Drag = 1.2f, StartSize = (30, 74), SizeOverLife = Fade,
        StartAngle = (0, 90), Spin = (-240, 240), Gravity = new(0, -1300, 0), Shape = new(EmitterKind.Cone) { Radius = 120, Angle = 34 },
    };

    /// <summary>Sparkles that scatter to all sides from behind something precious.</summary>
    public static ParticleSystem Burst() => new()
    {
        Sprite = Surfaces.Sparkle(0xFFFFFF), PlaysWhenEnabled = false, Lifetime = (.8f, 1.7f), StartSpeed = (900, 2300),
        Drag = 2.6f, StartSize = (40, 110), SizeOverLife = Fade,
        StartColor = (Color.White, Color.Hex(0xFFD83A)), StartAngle = (0, 90), Spin = (-240, 240), Gravity = new(0, -380, 0),
        Shape = new(EmitterKind.Sphere) { Radius = 200 },
    };

    public static void Drop(this ParticleSystem glints, Vector3 place, int count = 1)
    {
        glints.Transform.Position = place;
        glints.Emit(count);
    }
}
