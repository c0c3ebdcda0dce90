using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>What only <see cref="BringTheHat"/> has.</summary>
static class BringTheHatSights
{
    static readonly Finish Oil = Satin(0x241C2C), Wood = 0xA8683C;

    public static Node[] Weather() => [Fx.Embers(Color.Hex(0xFF9A3C), 22).Always()];

    /// <summary>A puddle of oil that shines in all colours, and smells of pancakes.</summary>
    public static readonly Prop Pool = new("oil", mesh =>
    {
        const int points = 22;
        Finish[] rings = [Oil, Satin(0x5A2E78), Satin(0x2E58A0), Satin(0x2E9088), Oil];
        foreach (var (i, finish) in rings.Index())
            mesh.Loft([Ring.Shape(.02f + i * .006f, points, k => (1.6f - i * .27f) * (1 + .15f * MathF.Sin(k * .9f)), .66f),
                Ring.Shape(.024f + i * .006f, points, k => (1.59f - i * .27f) * (1 + .15f * MathF.Sin(k * .9f)), .66f)], [finish], Caps.Top);
    });

    public static readonly Prop Barrels = new("barrels", mesh =>
    {
        foreach (var (x, y, z, paint) in new (float, float, float, int)[] { (-.4f, 0, 0, 0xE8392F), (.4f, 0, .1f, 0xFFC62E), (0, .97f, 0, 0x2E8BFF) })
            Street.Barrel(paint).AddTo(mesh, x, z, 0, 1.1f, y);
    });

    static readonly Prop Flame = new("flame", mesh => mesh.Lathe(default, [(.3f, 0), (.62f, .8f), (.4f, 1.7f), (0, 2.9f)],
        [Neon(0xFF4A1E), Neon(0xFF8A1E), Neon(0xFFD23F)], 8));

    /// <summary>The derrick before it strikes oil, with a flame on its top.</summary>
    public static readonly Prop Derrick = new("derrick", Tower)
    {
        Life = () =>
        [
            new Node("fire")
            {
                Flame.Moving().Doing(time => new(default, Rotations.Euler(MathF.Sin(time * 7) * 6, time * 90, MathF.Sin(time * 5) * 6))),
            }.At(0, 9.2f).Arriving(Debut.PopsOut),
        ],
    };

    /// <summary>The derrick once it has struck oil.</summary>
    public static readonly Prop Gusher = new("gusher", mesh =>
    {
        Pool.AddTo(mesh, 0, .5f, 0, 3.1f);
        Tower(mesh);
    })
    {
        Life = () => [Fx.Gusher().Always().At(0, 8.6f)],
    };

    static void Tower(MeshBuilder mesh)
    {
        const float height = 9;
        for (var i = 0; i < 4; i++)
            using (mesh.At(turn: i * 90))
            {
                mesh.Tube([new(1.7f, 0, 1.7f), new(.45f, height, .45f)], .16f, Wood, .11f, 5);
                foreach (var (low, high) in new[] { (0f, .3f), (.3f, .55f), (.55f, .78f), (.78f, 1) })
                {
                    float a = float.Lerp(1.7f, .45f, low), b = float.Lerp(1.7f, .45f, high);
                    mesh.Tube([new(-a, low * height, a), new(b, high * height, b)], .07f, Wood.Shade(.85f), sides: 3)
                        .Box(new(0, high * height, b), new(b * 2, .13f, .13f), Wood, 0);
                }
            }
        mesh.Box(new(0, height, 0), new(1.3f, .25f, 1.3f), Wood).Tube([default, new(0, height, 0)], .12f, 0x241C2C, sides: 5);
    }

    /// <summary>Metres from the road's middle to the bearing in the west and to the head in the east, and up to the bearing.</summary>
    const float Bearing = 9.6f, Reach = 21, Up = 7.4f;

    /// <summary>The pump's beam, built around its bearing. The head looks to the south.</summary>
    public static readonly Prop GreatBeam = new("great beam", mesh =>
    {
        Finish teal = Satin(0x1FB0A0), dark = Satin(0x148478), light = Satin(0x34C8B4), felt = 0xFFEBC4;
        mesh.Box(new(6.2f, -.75f, 0), new(24.5f, 1.5f, 1.5f), teal, .22f).Box(new(6.2f, -.3f, .02f), new(23.5f, .5f, 1.54f), 0xFFC62E, .05f);
        for (var i = 0; i < 9; i++)
            mesh.Box(new(i * 2.5f - 4, -.2f, 0), new(.5f, .3f, 1.58f), dark, 0);
        mesh.Box(new(-7, -2.6f, 0), new(3.2f, 4.4f, 3.2f), dark, .4f, top: 0xFFC62E);
        using (mesh.At(Reach, -.4f, 0))
        {
            mesh.Box(new(0, -3.1f, 0), new(4.6f, 5.4f, 3.6f), teal, 1).Box(new(0, -3.5f, 1.5f), new(3.9f, 2.3f, 2.4f), light, .8f);
            foreach (var side in new[] { -1, 1 })
                mesh.Ball(new(side * 1.08f, .75f, 1.75f), new(.98f, 1.08f, .5f), 0xFFFFFF, 2)
                    .Ball(new(side * .95f, .62f, 2.15f), new(.46f, .54f, .26f), 0x1B2545, 2)
                    .Ball(new(side * .95f - .15f, .88f, 2.37f), new(.15f), 0xFFFFFF, 0)
                    .Ball(new(side * .8f, -1.75f, 2.65f), new(.26f, .2f, .22f), 0x0E5A54, 0);
            for (var i = 0; i < 6; i++)
                mesh.Tube([Mouth(i), Mouth(i + 1)], .13f, 0x0E5A54, sides: 5);
            // A scarf against the evening air.
            mesh.Box(new(-2.5f, -1.3f, 0), new(1, 2.5f, 2.6f), 0xFFD23F, .35f).Box(new(-2.5f, -4.4f, 1.1f), new(1.1f, 3.6f, .3f), 0xFFD23F, .1f);
            using (mesh.At(0, 2.1f, -.2f, scale: 1.95f, pitch: 16, roll: -5))
                mesh.Loft([Brim(0, 1.15f, 0), Brim(.02f, 2.45f, .75f), Brim(.2f, 2.5f, .75f), Brim(.22f, 1.25f, 0)], [felt.Shade(.82f), felt, felt],
                    Caps.None, smoothing: 50)
                    .Loft([Brim(.16f, 1.25f, 0), Brim(.6f, 1.23f, 0)], [0x1E7F8C], Caps.None)
                    .Loft([Brim(.6f, 1.21f, 0), Brim(1.3f, 1.08f, 0), Brim(1.7f, .88f, .08f), Brim(1.5f, .33f, .04f)],
                        [felt, felt, felt.Shade(.94f)], Caps.Top, felt.Shade(.86f), 60)
                    .Ball(new(0, .38f, 1), new(.17f, .17f, .07f), Satin(0xFFC62E), 0);
        }

        static Vector3 Mouth(int i) => new((i - 3) * .42f, -2.85f + MathF.Pow((i - 3) / 3f, 2) * .5f, 2.72f);

        // A brim whose sides are rolled up.
        static Vector3[] Brim(float y, float radius, float curl) =>
            [.. Ring.Shape(y, 32, _ => radius, .82f).Select(point =>
                point with { Y = point.Y + MathF.Pow(MathF.Abs(point.X) / radius, 2.4f) * curl })];
    });

    /// <summary>The great pump with its hat. Everybody else's hat itches; this one fits.</summary>
    public static readonly Prop GreatPump = new("great pump", mesh =>
    {
        Finish yellow = Satin(0xFFC62E);
        using (mesh.At(-Bearing - 1.2f))
            mesh.Slab(-6.2f, 6.2f, -4.6f, 4.6f, 0, .5f, .8f, 0x8C6470, side: 0xFFC62E);
        using (mesh.At(-Bearing))
        {
            foreach (var side in new[] { -1, 1 })
                foreach (var foot in new[] { -3, 3 })
                    mesh.Tube([new(foot, .4f, side * 2.3f), new(foot * .08f, Up, side * 1.2f)], .46f, yellow, .36f, 8);
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(0, 3, side * 1.85f), new(4, .4f, .4f), yellow, 0);
            using (mesh.At(0, Up, 0, turn: 90))
                mesh.Axle(default, .85f, 3.2f, 0x39344A, 14, cap: 0xFFC62E);
            mesh.Box(new(-5.4f, .5f, 1.6f), new(2.6f, 2.2f, 2.4f), Satin(0xE8392F), .25f);
        }
        using (mesh.At(Reach - Bearing, 0, 1.5f))
        {
            mesh.Loft([Ring.Circle(0, 6, 34, .8f), Ring.Circle(.1f, 5.8f, 34, .8f)], [0xC89068], Caps.Top, 0x9C6454);
            using (mesh.At(0, .1f, -1))
                Pool.AddTo(mesh, 0, 0, 0, 2.4f);
            mesh.Cylinder(new(0, 0, -1.4f), .8f, 1.2f, yellow, sides: 14).Cylinder(new(0, 1.1f, -1.4f), .16f, 3, 0xE6EAF0, sides: 8);
            for (var i = 0; i < 7; i++)
                mesh.Person(Friends.Member(i), i % 2 == 0 ? Move.Cheer : Move.HandsUp, i * 1.65f - 4.95f, 2.4f + MathF.Abs(i - 3) * -.5f,
                    (3 - i) * 16, .1f);
        }
    })
    {
        Life = () =>
        [
            new Node("beam") { GreatBeam.Moving().Swaying(Vector3.UnitZ, 3.2f, 5) }.At(-Bearing, Up).Arriving(Debut.Lifts(new(0, 0, -7))),
        ],
    };
}
