using System.Numerics;
using static System.MathF;
using static Engine.Finish;

namespace Stories;

/// <summary>The Marrowgate Road Company, back in five minutes: the trailer that stood there for forty years, and what is left of it.</summary>
static class RoadCompany
{
    static readonly Finish Cream = Satin(0xFFF0D4), Yellow = Satin(0xFFB82A), White = Satin(0xFFFFFF), Dark = 0x3A2A44, Ivy = 0x5CA84C;

    static readonly SignColors Brown = new(Color.Hex(0xFFC62E), Color.Hex(0xFFA81E), Color.Hex(0x7A3E08), Color.Hex(0xFFC62E)),
        Blue = new(Color.White, Color.White, Color.Hex(0x2A3A8A), Color.White), Red = Blue with { Letters = Color.Hex(0xD8343E) };

    static readonly Sign Name = SignPainter.Paint(2.48f, .74f, canvas =>
    {
        SignPainter.Ground(canvas, 74, Brown);
        SignPainter.Text(canvas, "MARROWGATE", 124, 24, 220, 34, Brown);
        SignPainter.Text(canvas, "ROAD COMPANY", 124, 55, 210, 27, Brown);
    });

    static readonly Sign Notice = SignPainter.Paint(1.76f, .92f, canvas =>
    {
        SignPainter.Ground(canvas, 92, Blue);
        SignPainter.Text(canvas, "BACK IN", 88, 26, 150, 38, Blue);
        SignPainter.Text(canvas, "5 MINUTES", 88, 64, 160, 34, Red);
    });

    /// <summary>The trailer without its door. The hole is on the side that looks to +Z.</summary>
    public static readonly Prop Trailer = new("road company", mesh =>
    {
        Vector2[] Ham(float half, float high, float from) =>
            [.. Enumerable.Range(0, 40).Select(i => i * Tau / 40).Select(a => new Vector2(Power(Cos(a), .62f) * half, Max(from, 1.75f + Power(Sin(a), .7f) * high)))];
        mesh.Extrude(Ham(2.9f, 1.3f, 0), -1.15f, 1.15f, Cream, .14f, Cream.Shade(.94f))
            .Extrude([.. Ham(2.93f, 1.32f, 0).Select(point => point with { Y = Min(point.Y, 1.55f) })], -1.18f, 1.18f, Yellow, .1f)
            .Box(new(0, 1.5f, 0), new(5.94f, .13f, 2.42f), White, .05f);
        mesh.Box(new(-3.3f, .55f, 0), new(1.1f, .14f, .14f), 0x59606E);
        // A hole in the shape of a door.
        mesh.Panel(Side.Upright(new(1.15f, .62f, 1.19f), 1.06f, 1.95f), Dark, .16f, .02f).Panel(Side.Upright(new(1.15f, 1.5f, 1.21f), .8f, .09f), 0xC08A5A, .02f, .012f)
            .Panel(Side.Upright(new(1.02f, 1.59f, 1.21f), .14f, .34f), 0xE8392F, .02f, .012f)
            .Panel(Side.Upright(new(1.2f, 1.59f, 1.21f), .12f, .28f), 0x46C3E8, .02f, .012f)
            .Panel(Side.Upright(new(1.38f, 1.59f, 1.21f), .16f, .36f), 0xFFC62E, .02f, .012f);
        foreach (var (x, width) in new[] { (-1.55f, 1.3f), (2.28f, .6f) })
        {
            mesh.Panel(Side.Upright(new(x, 1.78f, 1.17f), width + .2f, .86f), White, .24f, .03f).Panel(Side.Upright(new(x, 1.87f, 1.2f), width, .68f), Glass(0x3A6C9C), .18f, .02f);
            foreach (var side in (int[])[-1, 1])
                mesh.Panel(Side.Upright(new(x + side * width * .36f, 1.89f, 1.22f), width * .26f, .64f), 0xFF8A6A, .05f, .015f);
        }
        // The company's sign on the roof.
        mesh.Box(new(.95f, 2.92f, .3f), new(.1f, .5f, .1f), 0x8A5F3E).Box(new(2.05f, 2.82f, .3f), new(.1f, .5f, .1f), 0x8A5F3E);
        using (mesh.At(1.5f, 3.12f, .36f, roll: -3))
        {
            mesh.Box(new(0, 0, -.05f), new(2.62f, .86f, .1f), White, .04f);
            mesh.Picture(Side.Upright(new(0, .06f, .012f), 2.48f, .74f), Name.UpperLeft, Name.LowerRight, 0xFFFFFF);
        }
        using (mesh.At(-.6f, .45f, 1.02f, turn: 90))
            mesh.Axle(default, .46f, .34f, 0x33343C, 18, cap: 0xE6EAF0);
        // Forty years of ivy.
        foreach (var (x, length) in new[] { (-2.5f, 1.5f), (-2.1f, .8f), (.35f, 1.1f), (2.72f, 1.6f) })
            for (var i = 0; i < 9 * length; i++)
                mesh.Rock(new(x + Sin(i * 2.3f) * .1f, 2.95f - Abs(x) * .12f - i * .12f, 1.18f), new(.19f, .15f, .1f), Ivy.Shade(.85f + i % 3 * .14f), i, .25f, 1);
        for (var i = 0; i < 16; i++)
            mesh.Rock(new(-2.3f + i * .3f, 2.96f - Abs(i - 8) * .035f + Sin(i * 2f) * .03f, .75f + Sin(i * 3.1f) * .3f), new(.34f, .2f, .34f), Ivy.Shade(.85f + i % 3 * .14f), i, .25f, 1);
        mesh.Tube([new(-.9f, 3, .2f), new(-.85f, 3.5f, .2f), new(-.95f, 3.9f, .25f)], .07f, 0x8A5F3E, .05f)
            .Ball(new(-.95f, 4.15f, .25f), new(.5f, .42f, .5f), Ivy, 1).Ball(new(-.6f, 3.95f, .4f), new(.3f, .26f, .3f), Ivy.Shade(1.15f), 1);
    });

    /// <summary>The door, which is left behind.</summary>
    public static readonly Prop Door = new("trailer door", mesh =>
    {
        mesh.Box(new(0, .1f, 0), new(1.08f, 2, .12f), Yellow, .1f).Panel(Side.Upright(new(0, 1.42f, .06f), .5f, .5f), White, .25f, .02f)
            .Panel(Side.Upright(new(0, 1.47f, .08f), .4f, .4f), Glass(0x3A6C9C), .2f, .012f)
            .Ball(new(.42f, .58f, .1f), new(.07f), Satin(0xE8EEF8), 2).Box(new(0, 0, .35f), new(1.2f, .07f, .6f), 0xC8604A, .03f);
        using (mesh.At(0, 1.22f, .1f, roll: -5))
        {
            mesh.Box(new(0, -.5f, 0), new(.94f, .52f, .04f), White, .03f);
            mesh.Picture(Side.Upright(new(0, -.47f, .024f), .88f, .46f), Notice.UpperLeft, Notice.LowerRight, 0xFFFFFF);
        }
    });

    /// <summary>The steps that led to the door.</summary>
    public static readonly Prop Steps = new("trailer steps", mesh =>
        mesh.Box(default, new(1.1f, .5f, .5f), 0xC8604A, .04f).Box(new(0, 0, .42f), new(1.1f, .25f, .4f), 0xC8604A, .04f));

    /// <summary>A paper that was due this week, forty years ago.</summary>
    public static readonly Prop Paper = new("paper", mesh =>
    {
        foreach (var side in (int[])[0, 180])
            using (mesh.At(turn: side))
                mesh.Flat(Side.Upright(new(0, 0, .004f), .34f, .44f), 0xFFFDF4).Flat(Side.Upright(new(0, .3f, .008f), .24f, .03f), 0x5A6AA8)
                    .Flat(Side.Upright(new(0, .22f, .008f), .24f, .03f), 0xA8B4D8).Flat(Side.Upright(new(0, .14f, .008f), .24f, .03f), 0xA8B4D8);
    });

    /// <summary>A wheel of the trailer, which has never rolled before.</summary>
    public static readonly Prop Wheel = new("trailer wheel", mesh =>
    {
        mesh.Axle(default, .5f, .34f, 0x2E3244, 26, .09f, cap: 0x2E3244).Axle(default, .34f, .37f, Satin(0xF4F6FA), 22, .04f, cap: Satin(0xF4F6FA))
            .Axle(default, .13f, .42f, Satin(0xE8392F), 16, .04f, cap: Satin(0xE8392F));
        foreach (var (y, z, length) in new[] { (.1f, -.75f, .7f), (-.16f, -.8f, 1), (-.38f, -.66f, .6f) })
            mesh.Tube([new(0, y, z), new(0, y, z - length)], .035f, Lamp(0xFFFFFF), .008f, 6);
    });

    /// <summary>A mug that is still warm.</summary>
    public static readonly Prop Mug = new("mug", mesh =>
    {
        mesh.Cylinder(default, .15f, .3f, Satin(0xE8392F), sides: 18, bevel: .02f, cap: 0x5A3420)
            .Tube([new(.13f, .23f, 0), new(.25f, .2f, 0), new(.25f, .1f, 0), new(.13f, .07f, 0)], .025f, Satin(0xE8392F), sides: 8);
        foreach (var side in (int[])[-1, 1])
            mesh.Tube([.. Enumerable.Range(0, 9).Select(i => i / 8f).Select(t => new Vector3(side * .05f + Sin(t * 6 + side) * .05f, .34f + t * .4f, 0))], .028f, Lamp(0xFFFFFF), .004f, 6);
    });

    /// <summary>The ground under the trailer, where no sun has come for forty years, and what lies there.</summary>
    public static readonly Prop Patch = new("trailer patch", mesh =>
    {
        mesh.Loft([Ring.Rectangle(0, -2.9f, 2.9f, -1.2f, 1.2f, .5f), Ring.Rectangle(.012f, -2.8f, 2.8f, -1.1f, 1.1f, .5f)], [0xD8B088], Caps.Top, 0xC89C78);
        foreach (var (x, z) in new[] { (-2.2f, -.8f), (2.2f, -.8f), (-2.2f, .8f), (2.2f, .8f) })
            mesh.Box(new(x, 0, z), new(.5f, .22f, .34f), 0xA8A0A8, .04f);
        mesh.Tube([new(-3.3f, -.1f, .15f), new(3.3f, -.1f, .15f)], .27f, Satin(0xFFB82A), sides: 14);
        foreach (var x in (float[])[-1.4f, 1.2f])
            mesh.Tube([new(x - .12f, -.1f, .15f), new(x + .12f, -.1f, .15f)], .36f, Satin(0xF08A1E), sides: 14);
    });

    /// <summary>The rest of the pipe, on both sides of the patch, until it is out of the picture.</summary>
    public static readonly Prop Pipe = new("pipe", mesh =>
    {
        foreach (var (from, to) in new[] { (3.3f, 30f), (-6f, -3.3f) })
            mesh.Tube([new(from, -.1f, .15f), new(to, -.1f, .15f)], .27f, Satin(0xFFB82A), sides: 14);
        for (var x = 5f; x < 30; x += 3.6f)
            mesh.Tube([new(x - .12f, -.1f, .15f), new(x + .12f, -.1f, .15f)], .36f, Satin(0xF08A1E), sides: 14);
    });

    public static readonly Prop Burst = new("burst", mesh =>
    {
        foreach (var (size, z, color) in new (float, float, Finish)[] { (1.75f, -.1f, Lamp(0xFF7A2E)), (1.35f, 0, Lamp(0xFFD23F)), (.85f, .1f, Lamp(0xFFFFFF)) })
            mesh.Extrude([.. Enumerable.Range(0, 22).Select(i => (i, Angle: i * Tau / 22 + .2f))
                .Select(p => new Vector2(Cos(p.Angle), Sin(p.Angle)) * size * (p.i % 2 == 0 ? 1 + .16f * Sin(p.i * 2.7f) : .6f))], z - .04f, z + .04f, color, .01f);
    });

    static float Power(float value, float exponent) => CopySign(Pow(Abs(value), exponent), value);
}
