namespace Events;

/// <summary>Sparks and dust at each blow.</summary>
static class MineSparks
{
    static readonly Curve Fading = new(new(0, 1), new(.5f, .8f), new(1, 0));

    public static ParticleSystem Blow() => new()
    {
        Sprite = Surfaces.Sparkle(0xFFF3B0), PlaysWhenEnabled = false, Lifetime = (.25f, .6f), StartSpeed = (300, 1100), Drag = 2.4f, StartSize = (20, 74),
        SizeOverLife = Fading, StartAngle = (0, 90), Spin = (-240, 240), Gravity = new(0, -1400, 0), Shape = new(EmitterKind.Sphere) { Radius = 24 },
    };

    public static ParticleSystem Dust() => new()
    {
        Sprite = Surfaces.Halo(0xE8C8A8), PlaysWhenEnabled = false, Lifetime = (.5f, 1.1f), StartSpeed = (60, 340), Drag = 2.6f, StartSize = (90, 260),
        SizeOverLife = new Curve(new(0, .5f), new(.4f, 1), new(1, .2f)), StartColor = (Color.White.WithAlpha(.3f), Color.White.WithAlpha(.5f)), Gravity = new(0, 60, 0),
        Shape = new(EmitterKind.Sphere) { Radius = 60 },
    };
}
