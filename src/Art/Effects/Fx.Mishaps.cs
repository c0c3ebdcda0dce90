using System.Numerics;
using static Engine.Finish;

namespace Art;

// When something goes badly wrong.
partial class Fx
{
    static Mesh Fireball => field ??= Solid("fireball", mesh => mesh.Ball(default, new(.5f, .5f, .5f), Lamp(Any), 1));
    static readonly (Color, Color) Ablaze = (Color.Hex(0xF2380C), Color.Hex(0xFFA81E)), Sooty = (Color.Hex(0x2E2C38), Color.Hex(0x5C5866));

    /// <summary>A fire that has got out of hand.</summary>
    public static ParticleSystem Blaze() => new()
    {
        Mesh = Fireball, Rate = 46, Lifetime = (.45f, .85f), StartSpeed = (1.6f, 3), StartSize = (.45f, 1.05f), SizeOverLife = Swell, StartColor = Ablaze,
        Shape = new(EmitterKind.Cone) { Radius = .55f, Angle = 4 }, Loop = true, PlaysWhenEnabled = false,
    };

    /// <summary>What rises from a fire, or from an exhaust that nobody has checked.</summary>
    public static ParticleSystem Soot(float size) => new()
    {
        Mesh = Ball, Rate = 20, Lifetime = (.9f, 1.7f), StartSpeed = (.8f * size, 2 * size), StartSize = (.5f * size, size),
        SizeOverLife = Swell, StartColor = Sooty,
        Shape = new(EmitterKind.Cone) { Radius = .3f * size, Angle = 18 }, InWorldSpace = true, Loop = true, PlaysWhenEnabled = false,
    };

    /// <summary>A lungful of soot, all at once.</summary>
    public static ParticleSystem Cloud(Vector3 size) => new()
    {
        Mesh = Ball, Duration = .4f, Bursts = [new(0, 14, 3, .12f)], Lifetime = (.7f, 1.5f), StartSpeed = (.2f, .9f),
        StartSize = (.6f, 1.2f), SizeOverLife = Swell,
        StartColor = Sooty, Shape = new(EmitterKind.Box) { Scale = size },
    };

    /// <summary>Tears that spray to all sides: more than anybody could believe.</summary>
    public static ParticleSystem Tears() => new()
    {
        Mesh = Drop, Rate = 24, Lifetime = (.5f, .75f), StartSpeed = (1.4f, 2.2f), StartSize = (.07f, .12f), SizeOverLife = Shrink, Gravity = new(0, -8, 0),
        Shape = new(EmitterKind.Cone) { Radius = .16f, Angle = 65 }, InWorldSpace = true, Loop = true, PlaysWhenEnabled = false,
    };

    /// <summary>The flash of a camera. It is over before anybody has closed their eyes.</summary>
    public static ParticleSystem Flash() => new()
    {
        Sprite = Surfaces.Sparkle(0xFFFFFF), Duration = .1f, Bursts = [new(0, 2)], Lifetime = (.16f, .34f), StartSpeed = 0, StartSize = (2.6f, 4.4f), SizeOverLife = Shrink,
        Spin = (-40, 40),
    };

    /// <summary>A puff of dust that hides a quick change of clothes.</summary>
    public static ParticleSystem Puff() => Dust(new(.7f, 1.8f, .7f), Color.White);

    public static ParticleSystem Explosion() => new()
    {
        Mesh = Fireball, Duration = .3f, Bursts = [new(0, 30, 2, .08f)], Lifetime = (.45f, .95f), StartSpeed = (4, 11),
        StartSize = (1, 2.3f), SizeOverLife = Swell,
        StartColor = Ablaze, Drag = 3.5f, Shape = new(EmitterKind.Hemisphere) { Radius = .5f },
    };

    /// <summary>A cloud in which a lot of work is done.</summary>
    public static ParticleSystem Bustle(Vector3 size) => new()
    {
        Mesh = Ball, Rate = 44, Lifetime = (.5f, .9f), StartSpeed = (.6f, 2), StartSize = (.5f, 1.3f), SizeOverLife = Swell,
        StartColor = (Color.Hex(0xE4E8F4), Color.White),
        Drag = 1.5f, Shape = new(EmitterKind.Box) { Scale = size }, Loop = true, PlaysWhenEnabled = false,
    };

    /// <summary>A smell that can be seen.</summary>
    public static ParticleSystem Stench() => new()
    {
        Mesh = Ball, Rate = 9, Lifetime = (1.4f, 2.4f), StartSpeed = (.6f, 1.1f), StartSize = (.2f, .5f), SizeOverLife = Swell,
        StartColor = (Color.Hex(0x7FA82A), Color.Hex(0xB4CC48)),
        Shape = new(EmitterKind.Cone) { Radius = 1, Angle = 14 }, Loop = true, PlaysWhenEnabled = false,
    };
}
