using System.Numerics;
using static System.MathF;
using static Engine.Finish;

namespace Stories;

/// <summary>Where the story ends: a table under a string of lamps, a hat with its lining out, and pancakes.</summary>
static class Picnic
{
    static readonly Finish Felt = 0xEBD9B4, Steel = Polished(0xD5DCE8);

    public static readonly Prop Line = new("string of lamps", mesh =>
    {
        mesh.Tube([.. Enumerable.Range(0, 21).Select(i => OnLine(i / 20f))], .014f, 0xFFF4E0, sides: 6);
        for (var i = 1; i < 16; i += 2)
        {
            var bulb = OnLine(i / 16f);
            mesh.Tube([bulb, bulb - new Vector3(0, .07f, -.03f)], .02f, 0x39404F).Ball(bulb + new Vector3(0, -.11f, .04f), new(.055f, .07f, .055f), Neon(i % 4 == 1 ? 0xFFD060 : 0xFFF0B0), 2);
        }
    });

    /// <summary>The picnic table, with a cloth over it.</summary>
    public static readonly Trinket Table = new("picnic table", (mesh, decals) =>
    {
        var cloth = decals.Board(2.4f, 1.2f, canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 240, 120), 0xFFF8EC);
            for (var i = 0; i < 12; i++)
                canvas.Fill(Shape.Box(i * 20, 0, 10, 120), 0xE8392F, .5f);
            for (var i = 0; i < 6; i++)
                canvas.Fill(Shape.Box(0, i * 20, 240, 10), 0xE8392F, .5f);
        }, 1.2f);
        foreach (var side in (int[])[-1, 1])
        {
            mesh.Picture(Side.Lying(new(side * 1.2f, 1, 0), 2.4f, 1.2f), cloth.UpperLeft, cloth.LowerRight, 0xFFFFFF);
            mesh.Picture(Side.Upright(new(side * 1.2f, -.2f, .6f), 2.4f, 1.2f), cloth.UpperLeft, cloth.LowerRight, 0xFFFFFF);
        }
    });

    /// <summary>June's hat with the lining pulled out and the stitches cut.</summary>
    public static readonly Prop OpenHat = new("open hat", mesh =>
    {
        using (mesh.At(0, -.2f, 0, pitch: 7))
            Art.Hat.Cowboy(new(mesh, new HeadShape(1, .1f), new TorsoShape(1, 1), true), Cast.June with { HatColor = Felt });
        // The lining hangs out on Lily's side.
        Finish silk = Satin(0x3C8CF0);
        using (mesh.Soft(70))
            for (var i = 0; i < 10; i++)
                for (var j = 0; j < 6; j++)
                    mesh.Quad(At(i + 1, j), At(i + 1, j + 1), At(i, j + 1), At(i, j), silk).Quad(At(i, j), At(i, j + 1), At(i + 1, j + 1), At(i + 1, j), silk.Shade(.7f));
        for (var i = 1; i < 10; i++)
            foreach (var edge in (int[])[0, 6])
                mesh.Ball(At(i, edge) + new Vector3(0, .014f, edge == 0 ? .03f : -.03f), new(.03f, .012f, .014f), 0xFFFFFF, 1);

        static Vector3 At(int i, int j)
        {
            var (t, u) = (i / 10f, j / 6f - .5f);
            return new(-.42f - .62f * t, .02f + .3f * t * t + .02f * Sin(u * 8 + t * 5), .3f + u * (.44f - .12f * t) + .1f * Sin(t * 4));
        }
    });

    public static readonly Prop Stars = new("stars", mesh =>
    {
        var random = new Random(9);
        for (var i = 0; i < 40; i++)
            mesh.Ball(new(random.NextSingle() * 70 - 35, 14 + random.NextSingle() * 28, 0), new(.12f + random.NextSingle() * .14f), Neon(0xFFF4D8), 0);
    });

    public static readonly Prop Scissors = new("nail scissors", mesh =>
    {
        foreach (var side in (int[])[-1, 1])
        {
            mesh.Tube([.. Enumerable.Range(0, 17).Select(i => i * Tau / 16).Select(a => new Vector3(side * .075f + Cos(a) * .06f, -.12f + Sin(a) * .07f, 0))], .018f, Satin(0xE8392F), sides: 8)
                .Tube([new(side * .045f, -.06f, 0), new(0, .06f, 0), new(-side * .05f, .3f, 0)], .022f, Steel, .006f, 8);
        }
        mesh.Ball(new(0, .06f, .02f), new(.025f), Satin(0xFFC62E), 1);
    });

    public static readonly Prop Lantern = new("lantern", mesh => mesh.Cylinder(default, .13f, .1f, Satin(0x2A5C8C), .11f, 14)
        .Lathe(new(0, .1f, 0), [(.08f, 0), (.12f, .1f), (.1f, .22f), (.06f, .28f)], [Neon(0xFFD880)], 14)
        .Cylinder(new(0, .38f, 0), .08f, .07f, Satin(0x2A5C8C), .04f, 12)
        .Tube([.. Enumerable.Range(0, 11).Select(i => i * PI / 10).Select(a => new Vector3(Cos(a) * .16f, .28f + Sin(a) * .3f, 0))], .012f, Satin(0x2A5C8C)));

    static Vector3 OnLine(float t) => new((t - .5f) * 4.6f, 3.12f - .5f * t * (1 - t), 0);
}
