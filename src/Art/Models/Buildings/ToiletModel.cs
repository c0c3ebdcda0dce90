using System.Numerics;
using SkiaSharp;
using static Engine.Finish;

namespace Art;

/// <summary>Two doors and the largest roll of paper in the state.</summary>
sealed class ToiletModel() : BuildingModel("toilet")
{
    static readonly Sign People = SignPainter.Paint(1.1f, 1.1f, PaintPeople);
    static readonly Finish Violet = 0x7A5BE0, Paper = 0xFFFFFF;

    public override Color Accent => Color.Hex(0x7A5BE0);
    protected override Finish Pad => 0xB9B5C6;
    protected override Sign Promise => SignPainter.Word("REST ROOM", 3.7f, 1, SignColors.Purple);

    protected override void Furnish(Lot lot)
    {
        using (lot.At(-.6f, -4.6f, scale: 1.22f))
            House(lot);
        lot.Add(Street.Bench, 4.4f, -3.4f, -20);
        lot.Add(Street.Bin(Violet), -5, -2.2f);
    }

    /// <summary>One outhouse, and those who have waited for it since noon.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        using (mesh.At(-2.6f, 0, -.6f, turn: -14))
        {
            mesh.Box(default, new(1.8f, 2.8f, 1.7f), 0xB9824E).Flat(Side.Upright(new(0, .1f, .87f), 1.2f, 2.3f), Violet);
            mesh.Panel(Side.Upright(new(0, 1.6f, .87f), .5f, .5f), 0xFFE24A, .25f).Panel(Side.Upright(new(.16f, 1.7f, .89f), .44f, .44f), Violet, .22f);
            using (mesh.At(y: 2.8f, pitch: 9))
                mesh.Box(default, new(2.3f, .18f, 2.2f), 0x7A4E30);
        }
        mesh.Person(4, Move.Stress, -.7f, 1.3f, 235).Person(1, Move.Wait, 1.1f, 1.6f, 225).Person(14, Move.Phone, 2.9f, 1.1f, 200);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.House(5.6f, 3.4f, 2.9f, 0xE9F3FF, Violet, 0xB7C6DE);
        using (mesh.At(z: 1.7f))
        {
            mesh.Door(-1.5f, 0x3FA7FF, 1.05f).Door(1.5f, 0xFF6FA0, 1.05f);
            mesh.Board(People, 0, 1.25f, .12f, 0x5B3FC0, .08f, legs: false);
            mesh.Slab(-2.7f, 2.7f, -.1f, 1, 2.55f, .16f, .3f, Satin(Violet));
        }
        mesh.Cylinder(new(0, 2.92f, .1f), 1, .4f, Violet, .85f, 18);
        using (mesh.At(0, 3.3f, .1f, turn: 42))
            lot.Emblem(Roll);
    }

    /// <summary>Lies along X and hangs its last sheet towards +Z.</summary>
    internal static void Roll(MeshBuilder mesh)
    {
        const float radius = 1.05f, width = 1.6f;
        mesh.Axle(new(0, radius, 0), radius, width, Paper, 24, .12f, 0xF1ECE2);
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * (width / 2 + .004f), radius, 0, roll: -90 * side))
                foreach (var (share, finish) in new (float, Finish)[] { (.78f, 0xDDD5C8), (.72f, 0xF1ECE2), (.58f, 0xDDD5C8),
                    (.53f, 0xF1ECE2), (.42f, 0xC08F5E), (.33f, 0x5A3A26) })
                    mesh.Loft([Ring.Circle((1 - share) * .03f, radius * share, 16)], [finish], Caps.Top);
        // The sheet follows the roll, then hangs free.
        ReadOnlySpan<(float Y, float Z)> sheet = [(1.8f, .78f), (1.4f, 1.02f), (1.05f, 1.08f), (.4f, 1.09f), (.05f, 1.16f), (-.22f, 1.34f)];
        for (var i = 1; i < sheet.Length; i++)
        {
            var ((y, z), (nextY, nextZ)) = (sheet[i - 1], sheet[i]);
            Vector3 half = new(width / 2 - .03f, 0, 0), top = new(0, y, z), low = new(0, nextY, nextZ);
            mesh.Quad(low - half, low + half, top + half, top - half, Paper).Quad(low + half, low - half, top - half, top + half, 0xE5E0D8);
        }
        mesh.Flat(Side.Upright(new(0, .42f, 1.1f), width - .08f, .03f), 0xC9D6EA);
    }

    static void PaintPeople(SKCanvas canvas)
    {
        SignPainter.Ground(canvas, 110, new(Color.Hex(0x7A5BE0), Color.Hex(0x5B3FC0), Color.White, Color.Hex(0x2C0F50)));
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.DrawCircle(32, 25, 11, paint);
        canvas.DrawRoundRect(19, 40, 26, 34, 8, 8, paint);
        canvas.DrawRect(22, 62, 8, 36, paint);
        canvas.DrawRect(34, 62, 8, 36, paint);
        canvas.DrawCircle(78, 25, 11, paint);
        using var skirt = SKPath.ParseSvgPathData("M78 38 L98 80 L58 80 Z");
        canvas.DrawPath(skirt, paint);
        canvas.DrawRect(68, 76, 8, 22, paint);
        canvas.DrawRect(80, 76, 8, 22, paint);
        canvas.DrawRect(53, 12, 4, 88, paint);
    }
}
