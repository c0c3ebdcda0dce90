namespace Art;

// What comes out of the emblems on the roofs.
partial class Fx
{
    public static ParticleSystem Popcorn() =>
        Spray(new ParticleSystem { Mesh = Ball, Rate = 11, StartSize = (.36f, .55f), StartColor = (Color.Hex(0xFFF6D8), Color.Hex(0xFFE27A)) });

    public static ParticleSystem Spray(Sprite picture) => Spray(new ParticleSystem { Sprite = picture, Rate = 5, StartSize = (.7f, .95f), Spin = (-160, 160) });

    public static ParticleSystem Steam() => new()
    {
        Mesh = Ball, Rate = 6, Lifetime = (.9f, 1.4f), StartSpeed = (1.4f, 2.2f), StartSize = (.35f, .65f), SizeOverLife = Swell,
        Shape = new(EmitterKind.Cone) { Radius = 1.1f, Angle = 10 }, Loop = true, PlaysWhenEnabled = false,
    };

    /// <summary>Paper that the wind takes.</summary>
    public static ParticleSystem Sheets() => new()
    {
        Mesh = Paper, Rate = 3, Lifetime = (1.4f, 2), StartSpeed = (1.5f, 2.5f), StartSize = (.8f, 1.1f), SizeOverLife = Swell,
        StartAngle = (0, 360), Spin = (-200, 200),
        Gravity = new(1.2f, -1.2f, .4f), Shape = new(EmitterKind.Cone) { Radius = .5f, Angle = 40 }, Loop = true, PlaysWhenEnabled = false,
    };

    static ParticleSystem Spray(ParticleSystem things)
    {
        (things.Lifetime, things.StartSpeed, things.SizeOverLife, things.Gravity) = ((.9f, 1.2f), (3.5f, 5.5f), Shrink, new(0, -9, 0));
        (things.Shape, things.Loop, things.PlaysWhenEnabled) = (new(EmitterKind.Cone) { Radius = .6f, Angle = 30 }, true, false);
        return things;
    }
}
