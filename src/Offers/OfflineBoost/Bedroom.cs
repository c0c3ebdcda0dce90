using System.Numerics;
using static Engine.Finish;

namespace Offers;

/// <summary>The boss's bed, and what stands beside it.</summary>
static class Bedroom
{
    public static Mesh Bed => Stages.Model("bed", mesh =>
    {
        Finish brass = Paint(0xE8921E), sheet = 0xFFFFFF, pillow = 0xF4F0FF;
        // Headboard: posts with balls, and bars between.
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Cylinder(new(side * 1.12f, 0, -1), .075f, 1.75f, brass, sides: 14).Ball(new(side * 1.12f, 1.84f, -1), new(.13f), brass);
            mesh.Cylinder(new(side * 1.12f, 0, 1.25f), .075f, .95f, brass, sides: 14).Ball(new(side * 1.12f, 1.04f, 1.25f), new(.12f), brass);
        }
        mesh.Tube([.. Enumerable.Range(0, 17).Select(i => new Vector3(-1.12f + i * .14f, 1.62f + MathF.Sin(i * MathF.PI / 16) * .42f, -1))], .07f, brass, sides: 10);
        for (var i = -3; i <= 3; i++)
            mesh.Cylinder(new(i * .3f, .5f, -1), .035f, 1.2f + MathF.Cos(i * .42f) * .36f, brass, sides: 8);
        mesh.Tube([new(-1.12f, .82f, 1.25f), new(1.12f, .82f, 1.25f)], .055f, brass, sides: 10).Tube([new(-1.12f, .38f, 1.25f), new(1.12f, .38f, 1.25f)], .055f, brass, sides: 10);
        for (var i = -3; i <= 3; i++)
            mesh.Cylinder(new(i * .3f, .38f, 1.25f), .03f, .44f, brass, sides: 8);
        mesh.Box(new(0, .32f, .1f), new(2.16f, .34f, 2.2f), sheet, .14f);
        mesh.Ball(new(-.02f, .98f, -.72f), new(.86f, .42f, .3f), pillow, 3);
        mesh.Ball(new(.05f, .78f, -.5f), new(.92f, .26f, .36f), sheet, 3);
    });

    static readonly Art.Sign Note = SignPainter.Paint(1, .6f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 100, 60), 0x5FD06A, 0x35A84A);
        canvas.Line(Shape.Box(7, 7, 86, 46, 5), 4, 0xC9F5B8);
        canvas.Fill(Shape.Circle(50, 30, 16), 0xD9FAC8);
        canvas.Fill(Shape.Letters("$", 50, 40, 28), 0x1F7F36);
    }, fillsScreen: true);

    /// <summary>The quilt is sewn of banknotes.</summary>
    public static Mesh Quilt => Stages.Model("quilt", mesh =>
    {
        const int across = 16, along = 12;
        Vector3 At(int x, int z)
        {
            var (u, v) = (x / (float)across, z / (float)along);
            var angle = (u - .5f) * 3.3f;
            var bump = MathF.Exp(-MathF.Pow((u - .5f) * 4.2f, 2)) * (.26f - .06f * v) + .03f * MathF.Cos(u * MathF.Tau * 4) * MathF.Cos(v * MathF.Tau * 3);
            var side = MathF.Sin(Math.Clamp(angle, -1.57f, 1.57f));
            var drop = MathF.Max(0, MathF.Abs(angle) - .95f);
            // It hangs down at the foot too.
            var foot = MathF.Max(0, v - .8f) * 5;
            return new(side * 1.2f, .74f + bump - drop * drop * 1.05f - foot * foot * .34f, -.16f + MathF.Min(v, .8f + foot * .03f) * 1.62f);
        }
        using (mesh.Soft(60))
            for (var x = 0; x < across; x++)
                for (var z = 0; z < along; z++)
                {
                    // Four by four notes.
                    Vector2 size = Note.LowerRight - Note.UpperLeft, corner = Note.UpperLeft + size * new Vector2(x % 4 / 4f, z % 3 / 3f);
                    mesh.Picture(new(At(x, z + 1), At(x + 1, z + 1), At(x + 1, z), At(x, z)), corner, corner + size * new Vector2(.25f, 1 / 3f), 0xFFFFFF);
                }
        // The sheet, turned over.
        mesh.Tube([.. Enumerable.Range(0, across + 1).Select(x => At(x, 0) + new Vector3(0, .03f, .02f))], .1f, 0xFFFFFF, sides: 12);
    });

    /// <summary>A pump with a glowing globe for a bedside lamp.</summary>
    public static Mesh PumpLamp => Stages.Model("pump lamp", mesh =>
    {
        Finish red = Satin(0xE8392F), white = Satin(0xFFF4DF);
        mesh.Slab(-.42f, .42f, -.34f, .34f, 0, .1f, .1f, white);
        mesh.Box(new(0, .1f, 0), new(.62f, 1.05f, .46f), red, .1f).Box(new(0, 1.1f, 0), new(.7f, .26f, .52f), white, .08f);
        mesh.Panel(Side.Upright(new(0, .62f, .23f), .42f, .34f), Lamp(0xFFF3C4), .05f);
        mesh.Cylinder(new(0, 1.36f, 0), .1f, .08f, red, sides: 14);
        mesh.Ball(new(0, 1.68f, 0), new(.3f, .3f, .2f), Lamp(0xFFE9A0), 3);
        mesh.Star(0, 1.68f, .2f, .17f, .02f, 0xE8392F);
        mesh.Tube([new(.31f, .95f, .05f), new(.5f, .9f, .08f), new(.54f, .4f, .1f), new(.42f, .2f, .12f), new(.36f, .5f, .12f)], .035f, 0x2B2C33, sides: 8);
        mesh.Box(new(.37f, .46f, .12f), new(.1f, .26f, .12f), 0x2B2C33, .02f);
    });

    /// <summary>An oil drum with an alarm clock that nobody will set, and what came in tonight.</summary>
    public static Mesh Nightstand => Stages.Model("nightstand", mesh =>
    {
        Finish blue = Satin(0x2E8BFF), gold = Paint(0xF5AC2A);
        mesh.Lathe(default, [(.34f, 0), (.36f, .03f), (.36f, .07f), (.33f, .1f), (.33f, .34f), (.36f, .37f), (.36f, .41f), (.33f, .44f), (.33f, .68f), (.36f, .71f), (.36f, .78f), (.3f, .78f)],
            [blue], 26, cap: 0x1C57B4);
        using (mesh.At(-.04f, 1.02f, .06f, pitch: -90, turn: -8))
        {
            mesh.Cylinder(new(0, -.08f, 0), .22f, .16f, Satin(0xE8392F), sides: 24, bevel: .04f);
            mesh.Cylinder(new(0, .075f, 0), .17f, .02f, 0xFFFFFF, sides: 24, bevel: .005f);
        }
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(-.04f + side * .13f, 1.25f, .04f), new(.09f, .07f, .09f), gold).Box(new(-.04f + side * .12f, .76f, .06f), new(.05f, .1f, .05f), gold, .01f);
        mesh.Box(new(-.04f, 1.02f, .17f), new(.025f, .12f, .02f), 0x2B2C33, .005f).Box(new(0, 1.01f, .17f), new(.1f, .025f, .02f), 0x2B2C33, .005f);
        var random = new Random(6);
        for (var i = 0; i < 34; i++)
        {
            var (angle, reach) = (i * 2.4f, .1f + .62f * MathF.Sqrt(i / 34f));
            using (mesh.At(.3f + MathF.Cos(angle) * reach * .62f, .02f + .34f * (1 - reach),
                .74f + MathF.Sin(angle) * reach * .5f, random.Next(360), pitch: random.Next(-26, 26), roll: random.Next(-20, 20)))
                mesh.Lathe(default, [(.14f, 0), (.15f, .015f), (.15f, .045f), (.13f, .06f)], [Paint(0xE88E14), Sign(0xFFB020), Sign(0xFFC02E)], 14);
        }
    });
}
