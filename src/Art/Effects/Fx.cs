using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>Everything that flies about on a lot: bubbles, sparks, smoke, coins. Each call makes a new system that waits to be played.</summary>
static partial class Fx
{
    /// <summary>Takes the colour of the particle.</summary>
    internal static readonly Finish Any = new(Color.White) { Tinted = true };

    internal static readonly Mesh Ball = Solid("ball", mesh => mesh.Ball(default, new(.5f, .5f, .5f), Any, 1));
    internal static readonly Mesh Bubble = Solid("bubble", mesh => mesh.Ball(default, new(.5f, .5f, .5f), Glass(0xDDF4FF), 1));
    internal static readonly Mesh Spark = Solid("spark", mesh => mesh.Ball(default, new(.5f, .5f, .5f), Neon(0xFFD24A), 0));
    internal static readonly Mesh Flame = Solid("flame", mesh => mesh.Ball(default, new(.42f, .6f, .42f), Neon(0xFF7A1E), 0));
    internal static readonly Mesh Drop = Solid("drop", mesh => mesh.Ball(default, new(.5f, .5f, .5f), Glass(0x6FD0FF), 0));
    internal static readonly Mesh Paper = Solid("paper", mesh => mesh.Box(new(0, -.04f, 0), new(1, .08f, .6f), Any, 0));

    internal static readonly Curve Swell = new(new(0, 0, 6, 6), new(.25f, 1), new(.7f, .9f), new(1, 0, -2, -2));
    internal static readonly Curve Shrink = new(new(0, 1), new(.6f, .8f), new(1, 0, -2, -2));

    /// <summary>Soap rises and wobbles away.</summary>
    public static ParticleSystem Bubbles(Vector3 size, float large = 1) => new()
    {
        Mesh = Bubble, Rate = 9, Lifetime = (1, 1.8f), StartSpeed = (.5f, 1.3f), StartSize = (.12f * large, .34f * large), SizeOverLife = Swell, Drag = .6f,
        Shape = new(EmitterKind.Box) { Scale = size }, Loop = true, PlaysWhenEnabled = false,
    };

    public static ParticleSystem Water(Vector3 size) => new()
    {
        Mesh = Drop, Rate = 26, Lifetime = (.35f, .6f), StartSpeed = (-1.4f, .4f), StartSize = (.06f, .12f), SizeOverLife = Shrink, Gravity = new(0, -7, 0),
        Shape = new(EmitterKind.Box) { Scale = size }, Loop = true, PlaysWhenEnabled = false,
    };

    /// <summary>From metal that is worked on.</summary>
    public static ParticleSystem Sparks() => new()
    {
        Mesh = Spark, Duration = .9f, Bursts = [new(.78f, (7, 11))], Lifetime = (.25f, .5f), StartSpeed = (2, 4.5f),
        StartSize = (.05f, .11f), SizeOverLife = Shrink,
        Gravity = new(0, -9, 0), Shape = new(EmitterKind.Cone) { Radius = .05f, Angle = 55 }, Loop = true, PlaysWhenEnabled = false,
    };

    /// <summary>From a kitchen, an engine, or wherever something is done at full steam.</summary>
    public static ParticleSystem Smoke(Color color, float size = .5f) => new()
    {
        Mesh = Ball, Rate = 5, Lifetime = (1, 1.7f), StartSpeed = (.8f, 1.3f), StartSize = (.6f * size, size), SizeOverLife = Swell, StartColor = (color, color),
        Shape = new(EmitterKind.Cone) { Radius = .12f, Angle = 14 }, Loop = true, PlaysWhenEnabled = false,
    };

    /// <summary>Smoke that stays behind, from a car that drives on all the same.</summary>
    public static ParticleSystem Fumes() => new()
    {
        Mesh = Ball, Rate = 15, Lifetime = (.8f, 1.4f), StartSpeed = (.7f, 1.3f), StartSize = (.5f, 1.05f), SizeOverLife = Swell,
        StartColor = (Color.Hex(0x6A6F7C), Color.Hex(0xA4A9B4)),
        Shape = new(EmitterKind.Cone) { Radius = .3f, Angle = 16 }, InWorldSpace = true, Loop = true, PlaysWhenEnabled = false,
    };

    /// <summary>Flames that lick out of an engine.</summary>
    public static ParticleSystem Fire() => new()
    {
        Mesh = Flame, Rate = 16, Lifetime = (.3f, .55f), StartSpeed = (1, 2), StartSize = (.35f, .7f), SizeOverLife = Shrink,
        Shape = new(EmitterKind.Cone) { Radius = .35f, Angle = 12 }, Loop = true, PlaysWhenEnabled = false,
    };

    /// <summary>Of something new or freshly polished.</summary>
    public static ParticleSystem Glitter(Vector3 size) => new()
    {
        Sprite = Surfaces.Sparkle(0xFFFBE0), Rate = 7, Lifetime = (.5f, .8f), StartSpeed = 0, StartSize = (.6f, 1.2f), SizeOverLife = Swell, Spin = (90, 160),
        Shape = new(EmitterKind.Box) { Scale = size }, Loop = true, PlaysWhenEnabled = false,
    };

    /// <summary>Where a shot has struck.</summary>
    public static ParticleSystem Hit() => new()
    {
        Mesh = Spark, Duration = .1f, Bursts = [new(0, 14)], Lifetime = (.25f, .5f), StartSpeed = (3, 6), StartSize = (.12f, .24f), SizeOverLife = Shrink,
        Gravity = new(0, -9, 0), Shape = new(EmitterKind.Cone) { Radius = .1f, Angle = 85 },
    };

    /// <summary>Small pictures that tell what goes on where nobody can look.</summary>
    public static ParticleSystem Pictures(Sprite picture, float rate = 1.6f) => new()
    {
        Sprite = picture, Rate = rate, Lifetime = (1.3f, 1.7f), StartSpeed = (.8f, 1.2f), StartSize = (.9f, 1.15f),
        SizeOverLife = Swell, StartAngle = (-18, 18), Spin = (-20, 20),
        Shape = new(EmitterKind.Cone) { Radius = .35f, Angle = 16 }, Loop = true, PlaysWhenEnabled = false,
    };

    /// <summary>Dust thrown up all around something that lands.</summary>
    public static ParticleSystem Dust(Vector3 size, Color color) => new()
    {
        Mesh = Ball, Duration = .4f, Bursts = [new(0, 34)], Lifetime = (.5f, 1.1f), StartSpeed = (.6f, 2.2f),
        StartSize = (.5f, 1.3f), SizeOverLife = Swell, StartColor = (color, Color.White), Drag = 2,
        Shape = new(EmitterKind.Box) { Scale = size },
    };

    /// <summary>Dust that hangs in the air behind wheels.</summary>
    public static ParticleSystem Trail(Color color, float size = 1) => new()
    {
        Mesh = Ball, Rate = 22, Lifetime = (.5f, 1), StartSpeed = (.2f, .9f), StartSize = (.35f * size, .95f * size),
        SizeOverLife = Swell, StartColor = (color, color), Drag = 1.5f,
        Shape = new(EmitterKind.Box) { Scale = new(1.6f * size, .1f, .5f) }, InWorldSpace = true, Loop = true, PlaysWhenEnabled = false,
    };

    public static ParticleSystem Confetti(params Color[] colors) => new()
    {
        Mesh = Paper, Duration = .5f, Bursts = [new(0, 26, 2, .12f)], Lifetime = (1.4f, 2.4f), StartSpeed = (5, 10),
        StartSize = (.16f, .26f), SizeOverLife = Shrink,
        StartColor = (colors[0], colors[^1]), StartAngle = (0, 360), Spin = (-500, 500), Gravity = new(0, -7, 0), Drag = 1.1f,
        Shape = new(EmitterKind.Cone) { Radius = .4f, Angle = 38 },
    };

    /// <summary>What is thrown into the air once: coins, hearts, stars.</summary>
    public static ParticleSystem Fountain(Sprite picture, int count, float size = .6f) => new()
    {
        Sprite = picture, Duration = .2f, Bursts = [new(0, count)], Lifetime = (.6f, .95f), StartSpeed = (3, 5.5f),
        StartSize = (.75f * size, size), SizeOverLife = Shrink,
        StartAngle = (-30, 30), Spin = (-160, 160), Gravity = new(0, -9, 0), Shape = new(EmitterKind.Cone) { Radius = .15f, Angle = 32 },
    };

    /// <summary>A single picture that pops up, rises a little and is gone.</summary>
    public static ParticleSystem Pop(Sprite picture, float size, float speed = 1.1f) => new()
    {
        Sprite = picture, Duration = .1f, Bursts = [new(0, 1)], Lifetime = (1.5f, 1.5f), StartSpeed = (speed, speed), StartSize = (size, size), Drag = .8f,
        SizeOverLife = new Curve(new(0, 0, 9, 9), new(.14f, 1.15f), new(.24f, 1), new(.82f, 1), new(1, 0, -6, -6)),
        Shape = new(EmitterKind.Cone) { Radius = .01f, Angle = 1 },
    };

    /// <summary>Plays an effect once at a place in the world.</summary>
    /// <param name="seconds">How long an effect plays that would go on until it is stopped.</param>
    public static void Play(Node parent, ParticleSystem effect, Vector3 place, float seconds = .5f)
    {
        if (effect.Loop)
            (effect.PlaysWhenEnabled, effect.Loop, effect.Duration) = (true, false, seconds);
        var node = new Node("effect") { effect, new EndsWithEffect() };
        parent.Add(node);
        node.Transform.Position = place;
    }

    internal static Mesh Solid(string name, Action<MeshBuilder> build)
    {
        var mesh = new MeshBuilder();
        build(mesh);
        return mesh.Build(name);
    }

    /// <summary>Removes an effect with its last speck.</summary>
    sealed class EndsWithEffect : Component
    {
        protected override void OnUpdate()
        {
            if (!Node.Require<ParticleSystem>().IsAlive)
                Node.Destroy();
        }
    }
}
