using System.Numerics;
using SkiaSharp;
using static Engine.Finish;

namespace Offers;

/// <summary>A very serious cellar, and the barrel in it.</summary>
static class Cellar
{
    /// <summary>The great barrel, seen from the front, with an alarm clock that tells when it is old enough.</summary>
    public static Mesh GreatBarrel => Stages.Model("great barrel", mesh =>
    {
        Finish wood = Satin(0x7A4A2C), dark = Satin(0x54301C), hoop = Paint(0xD08A24), head = Satin(0x8A5836);
        const float radius = 3;
        using (mesh.At(0, radius + .5f, -3.2f, pitch: -90))
        {
            mesh.Lathe(default, [(2.5f, 0), (radius + .2f, 1.6f), (radius, 3), (radius - .05f, 3.25f), (radius - .34f, 3.25f), (radius - .36f, 3.05f)], [wood, wood, dark, dark, dark], 56, cap: head);
            foreach (var (y, r) in new[] { (2.86f, radius + .01f), (2.1f, radius + .12f) })
                mesh.Lathe(new(0, y, 0), [(r, 0), (r + .1f, .04f), (r + .1f, .3f), (r, .34f)], [hoop], 56, Caps.None);
        }
        // Its planks.
        for (var i = -5; i <= 5; i++)
        {
            var high = 2 * MathF.Sqrt(MathF.Max(0, 2.6f * 2.6f - i * i * .27f));
            mesh.Flat(Side.Upright(new(i * .52f, radius + .5f - high / 2, -.135f), .05f, high), 0x5A3620);
        }
        for (var i = 0; i < 36; i++)
            mesh.Ball(new(MathF.Sin(i * MathF.Tau / 36) * 2.82f, radius + .5f + MathF.Cos(i * MathF.Tau / 36) * 2.82f, .07f), new(.055f, .055f, .04f), hoop, 1);
        foreach (var side in new[] { -1, 1 })
            mesh.Extrude([new(side * 1.2f - .1f, 0), new(side * 3.1f, 0), new(side * 2.75f, 1.5f), new(side * 1.9f, .78f), new(side * 1.2f - .1f, .6f)], -1.2f, -.2f, dark, .08f);
        // The tap.
        using (mesh.At(0, 2.62f, -.2f, pitch: -90))
            mesh.Cylinder(default, .34f, .24f, hoop, sides: 24, bevel: .06f).Cylinder(new(0, .2f, 0), .2f, .95f, hoop, sides: 20, bevel: .04f);
        mesh.Tube([new(0, 2.62f, .8f), new(0, 2.56f, 1), new(0, 2.28f, 1.04f)], .19f, hoop, sides: 16).Lathe(new(0, 2.12f, 1.04f), [(.2f, 0), (.25f, .04f), (.25f, .16f), (.18f, .2f)], [hoop], 18);
        mesh.Cylinder(new(0, 2.7f, .62f), .1f, .42f, hoop, sides: 14).Box(new(0, 3.1f, .62f), new(.92f, .2f, .24f), Paint(0xE8392F), .09f);
    });

    /// <summary>A can for what runs out of the tap.</summary>
    public static Mesh Canister => Stages.Model("canister", mesh =>
    {
        Finish red = Satin(0xA81C1C), deep = Satin(0x6A0E12);
        mesh.Box(default, new(1.9f, 1.62f, .9f), red, .16f, new(.94f, 1));
        mesh.Tube([new(-.62f, .3f, .47f), new(.62f, 1.3f, .47f)], .06f, deep, sides: 8).Tube([new(.62f, .3f, .47f), new(-.62f, 1.3f, .47f)], .06f, deep, sides: 8);
        using (mesh.At(0, .8f, .5f))
        {
            mesh.Extrude(WareParts.Disc(.42f, 28), -.04f, .06f, Satin(0xFFF6DC), .02f);
            mesh.Star(0, 0, .06f, .3f, .03f, 0xD8343E);
        }
        foreach (var x in new[] { -.62f, .62f })
            mesh.Tube([new(x * 1.1f, 1.56f, 0), new(x * 1.04f, 1.86f, 0), new(x * .5f, 1.9f, 0)], .07f, deep, sides: 8);
        mesh.Lathe(new(0, 1.54f, 0), [(.3f, 0), (.34f, .06f), (.34f, .2f), (.24f, .22f)], [Paint(0xF5AC2A)], 20, cap: 0xC8560E);
    });

    public static Mesh Pouring => Stages.Model("pouring", mesh =>
        mesh.Lathe(default, [(.12f, 0), (.1f, .4f), (.13f, 1.2f)], [Sign(0xFFA52E)], 14).Ball(new(.0f, .02f, 0), new(.22f, .07f, .22f), Sign(0xFFC25A), 2));

    public static Mesh AlarmClock => Stages.Model("alarm clock", mesh =>
    {
        Finish red = Satin(0x12807A), gold = Paint(0xF5AC2A);
        using (mesh.At(0, .74f, 0, pitch: -90))
            mesh.Cylinder(new(0, -.25f, 0), .72f, .5f, red, sides: 40, bevel: .1f).Cylinder(new(0, .24f, 0), .58f, .04f, Sign(0xFFFBEE), sides: 36, bevel: .01f);
        foreach (var side in new[] { -1, 1 })
        {
            using (mesh.At(side * .46f, 1.44f, 0, roll: side * -32))
                mesh.Ball(default, new(.3f, .2f, .3f), gold, 3);
            mesh.Tube([new(side * .4f, .22f, 0), new(side * .6f, -.04f, .02f)], .08f, gold, sides: 8);
        }
        mesh.Tube([new(-.2f, 1.56f, 0), new(-.16f, 1.84f, 0), new(.16f, 1.84f, 0), new(.2f, 1.56f, 0)], .05f, gold, sides: 8);
        for (var i = 0; i < 12; i++)
            mesh.Ball(new(MathF.Sin(i * MathF.Tau / 12) * .47f, .74f + MathF.Cos(i * MathF.Tau / 12) * .47f, .3f), new(.035f, .035f, .02f), 0x2B2C33, 1);
        // The hands show twelve minutes: the age of this bourbon.
        mesh.Tube([new(0, .74f, .32f), new(.4f, .86f, .32f)], .035f, 0xE8392F, sides: 8)
            .Tube([new(0, .74f, .33f), new(0, 1.04f, .33f)], .05f, 0x2B2C33, sides: 8).Ball(new(0, .74f, .34f), new(.07f, .07f, .05f), gold, 2);
    });

    public static readonly Lighting Candle = Lighting.Display with
    {
        ToSun = new(-.4f, .8f, 1), Sun = new Vector3(1, .82f, .6f) * 2.7f, Sky = new Vector3(.9f, .6f, .5f) * .7f, Bounce = new Vector3(1, .5f, .2f) * .7f, Surfaces = new(.9f), Rim = .25f,
    };

    /// <summary>A vault of old bricks, lit from the middle.</summary>
    public static Scenery Vault { get; } = PosterParts.Panorama("vault", canvas =>
    {
        canvas.Sky((0x6A2E12, 0), (0x3A1608, 1));
        var random = new Random(3);
        SKPoint middle = new(660, 940);
        // The arch's stones, ring on ring.
        for (var ring = 18; ring >= 0; ring--)
        {
            var (inner, count) = (690f + ring * 130, 26 + ring * 5);
            for (var i = 0; i < count; i++)
            {
                var (from, to) = ((i + ring % 2 * .5f) * MathF.Tau / count + .006f, (i + 1 + ring % 2 * .5f) * MathF.Tau / count - .006f);
                var tone = Math.Max(.3f, .74f + random.NextSingle() * .34f - ring * .05f);
                SKPoint a = At(from, inner + 5), b = At(from, inner + 125), c = At(to, inner + 125), d = At(to, inner + 5);
                canvas.Fill(Shape.Path($"M{a.X} {a.Y} L{b.X} {b.Y} L{c.X} {c.Y} L{d.X} {d.Y} Z", 12), Inking.Shaded(0xB8602E, tone), Inking.Shaded(0x8A4220, tone));
            }
        }
        canvas.Fill(Shape.Circle(middle.X, middle.Y, 690), 0x4A1E0A, 0x2E1006);
        // Small barrels at the back, in the dark.
        foreach (var (x, y, size) in new[] { (110f, 1180f, 150f), (1210, 1180, 150), (130, 900, 136), (1190, 900, 136) })
        {
            canvas.Fill(Shape.Circle(x, y, size), 0x5A2A10);
            canvas.Fill(Shape.Circle(x, y, size * .84f), 0x9A5A2A, 0x6A3414);
            canvas.Line(Shape.Circle(x, y, size * .92f), size * .1f, 0xA86A1E);
        }
        canvas.Lamp(660, 860, 1000, 0xFFB040, .75f);
        canvas.Wash(1480, Poster.Height + Poster.Reach, (0x7A3E1C, 0), (0x2E1208, .6f), (0x1E0C04, 1));
        for (var i = -24; i < 25; i++)
            canvas.Fill(Shape.Path($"M{660 + i * 120} 1480 L{660 + i * 300} 2850 h10 L{666 + i * 120} 1480 Z"), 0x1E0C04, .5f);
        canvas.Fill(Shape.Box(Washes.West, 1470, Washes.East - Washes.West, 14), 0x1E0C04, .7f);
        canvas.Lamp(660, 1560, 700, 0xFFB040, .5f);

        SKPoint At(float turn, float radius) => new(middle.X + MathF.Cos(turn) * radius, middle.Y + MathF.Sin(turn) * radius);
    });
}
