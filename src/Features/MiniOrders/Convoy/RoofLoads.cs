using System.Numerics;
using static Engine.Finish;

namespace Features;

/// <summary>What companies have on their roofs. All of it looks ahead, and stands on zero.</summary>
static class RoofLoads
{
    public static readonly Prop Tumbleweed = Make("taxi load", mesh =>
    {
        mesh.Box(default, new(1.2f, .12f, 1.2f), Satin(0x39404F), .04f);
        Plants.Tumbleweed.AddTo(mesh, 0, 0, 20, 1.7f, 1);
        mesh.Board(SignPainter.Word("TAXI", 1.3f, .42f, SignColors.Yellow), 0, .16f, 1, 0x1B2545, .12f, legs: false);
    });

    /// <summary>A cactus on a journey, which takes pictures of the other tourists.</summary>
    public static readonly Prop Cactus = Make("tours load", mesh =>
    {
        Finish green = 0x5E9C57;
        mesh.Cylinder(default, .5f, .5f, 0xD0703A, .62f, 16).Cylinder(new(0, .4f, 0), .34f, 1.5f, green, .32f, 14).Ball(new(0, 1.9f, 0), new(.33f, .3f, .33f), green);
        foreach (var (side, high) in new[] { (-1, .9f), (1, 1.15f) })
            mesh.Tube([new(0, high, 0), new(side * .62f, high, 0), new(side * .72f, high + .12f, 0), new(side * .72f, high + .62f, 0)], .17f, green, sides: 12)
                .Ball(new(side * .72f, high + .62f, 0), new(.18f), green);
        mesh.Box(new(0, 1.2f, .42f), new(.62f, .42f, .26f), Satin(0x2E3244), .06f).Axle(new(0, 1.4f, .6f), .15f, .12f, Satin(0x6A7690))
            .Box(new(.16f, 1.62f, .42f), new(.2f, .1f, .16f), Lamp(0xFFF6D8), .02f).Lathe(new(0, 2.1f, 0), [(.62f, 0), (.6f, .05f), (.3f, .08f), (.26f, .34f), (0, .36f)], [0xE8C06A], 20);
    });

    /// <summary>The nightcap has slipped.</summary>
    public static readonly Prop Nightcap = Make("buses load", mesh =>
    {
        using (mesh.Soft())
            mesh.Ball(new(0, .1f, 0), new(1.12f, .36f, .8f), Satin(0xFFFFFF), 3);
        mesh.Tube(SmoothWay.Through(6, [new(0, .15f, -.2f), new(0, .95f, -.2f), new(.35f, 1.75f, -.15f), new(1, 1.85f, 0), new(1.35f, 1.25f, .1f)]), .78f, Satin(0x7A5BE0), .12f, 18)
            .Ball(new(1.38f, 1.07f, .12f), new(.3f), Satin(0xFFE27A))
            .Tube([.. Enumerable.Range(0, 21).Select(i => new Vector3(MathF.Cos(i * MathF.Tau / 20) * .8f, .21f, -.2f + MathF.Sin(i * MathF.Tau / 20) * .8f))], .2f, Satin(0xFFF3DC), sides: 10)
            .Board(SignPainter.Word("ZZZ", 1.7f, .55f, SignColors.Yellow), 0, .12f, 1, 0x1B2545, .12f, legs: false);
    });

    public static readonly Prop IceCream = Make("icecream load", mesh =>
    {
        mesh.Lathe(default, [(.3f, 0), (.92f, 1.5f), (1, 1.62f)], [Satin(0xE8A050), Satin(0xF2B868)], 20, Caps.Top);
        foreach (var (x, y, radius, paint) in new[] { (-.42f, 1.9f, .62f, 0xFFF3DC), (.44f, 1.92f, .62f, 0xFF8AB0), (0, 2.62f, .64f, 0x8A4E2A) })
            mesh.Ball(new(x, y, .1f), new(radius), Satin(paint), 3);
        mesh.Ball(new(.06f, 3.3f, .12f), new(.2f), Satin(0xE0202E));
    });

    /// <summary>A sofa with a plant. Nobody has told the plant.</summary>
    public static readonly Prop Sofa = Make("movers load", mesh =>
    {
        Finish red = Satin(0xE8503A), dark = Satin(0xC83A2A);
        mesh.Box(default, new(2.1f, .5f, 1), red, .12f).Box(new(0, .3f, -.45f), new(2.1f, .95f, .35f), dark, .14f);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side, 0, .05f), new(.36f, .82f, 1), dark, .12f);
        mesh.Cylinder(new(-.4f, .5f, .1f), .2f, .4f, 0xD0703A, .26f, 10).Ball(new(-.4f, 1.3f, .1f), new(.42f, .55f, .42f), 0x5FA548, 1);
    });

    /// <summary>Cars look to the north, and their loads are built as one sees them from the south.</summary>
    static Prop Make(string name, Action<MeshBuilder> build) => new(name, mesh =>
    {
        using (mesh.At(0, 0, 0, 180))
            build(mesh);
    });
}
