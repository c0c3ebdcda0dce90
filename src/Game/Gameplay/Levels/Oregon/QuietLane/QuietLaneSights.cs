using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>What only <see cref="QuietLane"/> has.</summary>
static class QuietLaneSights
{
    static readonly Finish White = 0xF8FAFF, Dark = 0x39405C;

    public static Node[] Weather() => [Fx.Snow(70).Always()];

    public static readonly Prop SnowStump = Timber.Stump(.9f, .7f, White);

    public static readonly Prop Mound = new("snow", mesh => mesh.Ball(new(0, -.05f, 0), new(1, .45f, .8f), White, 1)
        .Ball(new(.8f, -.05f, .2f), new(.55f, .3f, .5f), White, 1));

    public static readonly Prop Berries = new("berries", mesh =>
    {
        mesh.Ball(new(0, .3f, 0), new(.7f, .55f, .6f), 0x3C6C5C, 1).Ball(new(0, .62f, 0), new(.62f, .32f, .52f), White, 1);
        for (var i = 0; i < 7; i++)
            mesh.Ball(new(MathF.Cos(i * 1.1f) * .68f, .34f + i % 3 * .08f, MathF.Abs(MathF.Sin(i * 1.7f)) * .55f), new(.1f), 0xE8392F, 0);
    });

    public static Prop Snowman(int scarf) => new("snowman", mesh =>
    {
        using (mesh.At(scale: 1.5f))
        {
            mesh.Ball(new(0, .5f, 0), new(.62f, .56f, .6f), White, 1).Ball(new(0, 1.25f, 0), new(.46f, .44f, .44f), White, 1)
                .Ball(new(0, 1.85f, 0), new(.34f), White, 1)
                .Lathe(new(0, 1.5f, 0), [(.38f, 0), (.43f, .08f), (.38f, .16f)], [scarf], 12)
                    .Cylinder(new(0, 2.1f, 0), .42f, .06f, 0x39404F, sides: 12).Cylinder(new(0, 2.14f, 0), .27f, .36f, 0x39404F, sides: 12);
            using (mesh.At(0, 1.83f, .32f, pitch: -90))
                mesh.Lathe(default, [(.08f, 0), (0, .42f)], [0xFF7A1E], 6);
            foreach (var side in new[] { -1, 1 })
                mesh.Ball(new(side * .13f, 1.94f, .3f), new(.05f), 0x1B2545, 0)
                    .Tube([new(side * .4f, 1.3f, 0), new(side * .9f, 1.65f, .1f)], .04f, 0x5E3826, sides: 4);
        }
    });

    /// <summary>A lamp post whose arm reaches to +X.</summary>
    public static readonly Prop Lantern = new("lantern", mesh => mesh
        .Cylinder(default, .2f, .3f, 0x39405C, .16f, 10).Cylinder(new(0, .3f, 0), .1f, 4.2f, 0x39405C, .08f, 8)
            .Tube([new(0, 4.4f, 0), new(.4f, 4.8f, 0), new(1, 4.7f, 0)], .06f, 0x39405C)
        .Box(new(1, 3.75f, 0), new(.5f, .75f, .5f), Lamp(0xFFC868), .05f, new(1.25f, 1.25f))
            .Box(new(1, 4.5f, 0), new(.8f, .2f, .8f), White, .05f, new(.4f, .4f)));

    static readonly Prop Windows = new("windows", mesh =>
    {
        foreach (var x in new[] { -1.65f, 1.65f })
            mesh.Flat(Side.Upright(new(x, .95f, .08f), .95f, .95f), Lamp(0xFFC058));
        mesh.Flat(Side.Upright(new(0, 2.9f, .03f), .8f, .8f), Lamp(0xFFC058));
    });

    /// <summary>A house with light in its windows. Somebody is in, and keeps it down.</summary>
    public static Prop House(int paint) => new("house", mesh =>
    {
        mesh.Extrude([new(-2.6f, 0), new(2.6f, 0), new(2.6f, 2.6f), new(0, 4.9f), new(-2.6f, 2.6f)], -2.4f, 2.4f, paint, .05f,
            new Finish(Color.Hex((uint)paint)).Shade(.85f));
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * 1.5f, 3.88f, 0, roll: side * -41.5f))
                mesh.Box(default, new(4.3f, .38f, 5.6f), White, .16f);
        using (mesh.At(z: 2.42f))
        {
            mesh.Box(new(0, 0, 0), new(1.15f, 2.1f, .12f), 0xFFF4DF).Box(new(0, 0, .05f), new(.9f, 1.95f, .1f), 0x5A3426);
            foreach (var x in new[] { -1.65f, 1.65f })
                mesh.Box(new(x, .85f, 0), new(1.15f, 1.15f, .12f), 0xFFF4DF).Flat(Side.Upright(new(x, .95f, .07f), .95f, .95f), Dark)
                    .Box(new(x, .95f, .08f), new(.09f, .95f, .03f), 0xFFF4DF, 0);
            mesh.Flat(Side.Upright(new(0, 2.9f, .02f), .8f, .8f), Dark);
        }
        mesh.Box(new(1.5f, 3.6f, -1), new(.7f, 2, .7f), 0x9C5444, .05f).Box(new(1.5f, 5.5f, -1), new(.9f, .3f, .9f), White, .1f);
    })
    {
        Life = () =>
        [
            Windows.Standing().At(0, 0, 2.42f).Arriving(Debut.LightsUp with { Next = .25f }),
            Fx.Smoke(Color.Hex(0xC0C8F0), 1).Always().At(1.5f, 5.8f, -1),
        ],
    };

    static readonly Sign Label = SignPainter.Paint(5.6f, 3.3f, canvas =>
    {
        canvas.Clear(SignPainter.Ink(Color.Hex(0x28B860)));
        var letters = new SignColors(default, default, Color.White, Color.Hex(0x0B5A2E));
        SignPainter.Text(canvas, "PINE", 280, 96, 430, 190, letters);
        SignPainter.Text(canvas, "FRESH", 280, 244, 470, 122, letters with { Letters = Color.Hex(0xFFE24A) });
    });

    static readonly Prop Scent = new("scent", mesh =>
    {
        // Three tiers and a foot, as every driver knows it.
        Vector2[] half = [new(0, 0), new(.55f, -.5f), new(2.3f, -2.9f), new(1.5f, -2.9f), new(3.3f, -5.5f), new(2.2f, -5.5f), new(4.2f, -8.4f),
            new(1, -8.4f), new(1, -9.3f), new(1.9f, -9.9f)];
        Vector2[] outline = [.. half, .. half.Reverse().Where(point => point.X > 0).Select(point => point with { X = -point.X })];
        using (mesh.At(0, -.75f, 0, scale: 1))
        {
            mesh.Extrude(outline, -.16f, .16f, new Finish(Color.Hex(0x28B860), (Surface)88), .08f, 0xE8FFF0);
            mesh.Picture(Side.Upright(new(0, -8.1f, .175f), 5.6f, 3.3f), Label.UpperLeft, Label.LowerRight, new Finish(Color.White, (Surface)88));
        }
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(0, -1.2f, 0), new(side * .34f, -.4f, 0), new(side * .05f, .2f, 0)], .08f, White, sides: 5);
    });

    /// <summary>The last pine of the lane: an air freshener. It isn't standing, strictly speaking, but hanging.</summary>
    public static readonly Prop Freshener = new("air freshener", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
            foreach (var z in new[] { -1.8f, 1.8f })
                mesh.Tube([new(side * 5.4f, 0, z), new(side * 4.6f, 11.4f, 0)], .22f, 0x8A5638, .17f, 7);
        mesh.Tube([new(-5.4f, 11.3f, 0), new(5.4f, 11.3f, 0)], .26f, 0x8A5638, sides: 8).Box(new(0, 11.45f, 0), new(10.6f, .24f, .6f), White, .1f);
        for (var i = 0; i <= 16; i++)
            mesh.Ball(new(i * .62f - 4.96f, 10.9f - MathF.Abs(MathF.Sin(i * MathF.PI / 4)) * .7f, .35f), new(.2f),
                Lamp(new[] { 0xFFC83A, 0xFF6A5A, 0x58C8FF, 0x7CE07C }[i % 4]), 0);
        mesh.Loft([Ring.Circle(-.05f, 5.2f, 28), Ring.Circle(.14f, 4.6f, 28)], [White], Caps.Top);
        for (var i = 0; i < 5; i++)
            mesh.Ball(new(i * 2.1f - 4.2f, .2f, 2.4f + i % 2 * .5f), new(.22f), Lamp(0xFFE8A0), 0);
        using (mesh.At(5.7f, 5, 1.9f))
            Timber.Hang(mesh, "$1.99", 1.1f);
        mesh.Person(Crowd.Drivers[16], Move.PointUp, -2.4f, 4.6f, 20).Person(12, Move.HandsUp, -.8f, 5, -10).Person(3, Move.Amazed, 2.2f, 4.7f, -15);
        Snowman(0xE8392F).AddTo(mesh, 4.7f, 4, 200, .75f);
    })
    {
        Life = () => [new Node("scent") { Scent.Moving().Swaying(Vector3.UnitY, 16, 6) }.At(0, 11.2f).Arriving(Debut.LightsUp)],
    };
}
