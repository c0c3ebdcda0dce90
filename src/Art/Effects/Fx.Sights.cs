namespace Art;

// What the landscape throws into the air.
partial class Fx
{
    /// <summary>Where falling water lands.</summary>
    public static ParticleSystem Foam() => new()
    {
        Mesh = Ball, Rate = 8, Lifetime = (.6f, 1), StartSpeed = (.6f, 1.8f), StartSize = (.7f, 1.4f), SizeOverLife = Swell,
        Shape = new(EmitterKind.Box) { Scale = new(3, .1f, 1) }, Loop = true,
    };

    public static ParticleSystem Firework(uint color) => new()
    {
        Mesh = Solid("firework", mesh => mesh.Ball(default, new(.5f), Finish.Neon(Color.Hex(color)), 0)), Duration = .1f, Bursts = [new(0, 46)],
        Lifetime = (.8f, 1.3f), StartSpeed = (9, 13), StartSize = (.35f, .6f), SizeOverLife = Shrink, Gravity = new(0, -4, 0), Drag = 3,
        Shape = new(EmitterKind.Sphere) { Radius = .2f },
    };

    /// <summary>A steady spit of lava, and every few seconds a lot of it.</summary>
    public static ParticleSystem Eruption() => new()
    {
        Mesh = Flame, Duration = 4.5f, Rate = 9, Bursts = [new(0, 16, 3, .2f)], Lifetime = (.9f, 1.5f), StartSpeed = (4, 9), StartSize = (.5f, 1.1f),
        SizeOverLife = Shrink, Gravity = new(0, -10, 0), Shape = new(EmitterKind.Cone) { Radius = .5f, Angle = 20 }, Loop = true,
    };

    /// <summary>Oil that shoots out of the ground.</summary>
    public static ParticleSystem Gusher() => new()
    {
        Mesh = Ball, Rate = 46, Lifetime = (1.5f, 2.1f), StartSpeed = (9, 12.5f), StartSize = (.5f, 1.15f), SizeOverLife = Fades,
        StartColor = (Color.Hex(0x1C1424), Color.Hex(0x3A2C4C)),
        Gravity = new(0, -11, 0), Shape = new(EmitterKind.Cone) { Radius = .15f, Angle = 13 }, Loop = true,
    };
}
