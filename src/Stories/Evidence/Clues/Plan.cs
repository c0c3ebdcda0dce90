/*
 * Draws the plan in pen strokes and lays it on a gently waving sheet. PaintNapkin is handed to the
 * board as its painter, and being public and needing only a canvas, it can be used without the
 * trinket.
 */
using SkiaSharp;
using static System.MathF;

namespace Stories;

partial class Clues
{
    /// <summary>The plan on a napkin: truck, hats, arrow, pie.</summary>
    public static readonly Trinket Plan = new("plan", (mesh, decals) =>
        mesh.Sheet(decals.Board(4.6f, 4.3f, PaintNapkin), (x, y) => new((x - .5f) * 2.3f, (.5f - y) * 2.15f, .03f * Sin(x * 9 + y * 5)), 14, 14), 0, 4);

    /// <summary>Draws on a canvas of 460 x 430.</summary>
    public static void PaintNapkin(SKCanvas canvas)
    {
        const uint pen = 0x2456C8;
        canvas.Fill(Shape.Box(0, 0, 460, 430), 0xFFFFFF, 0xF4F0E6);
        canvas.Line(Shape.Box(18, 18, 424, 394, 10), 4, 0xE0D8C8, 10, 8);
        // The truck, and what is on it.
        canvas.Line(Shape.Path("M40 262 V150 H236 V262 M236 190 H290 L318 226 V262 M40 262 H78 M122 262 H226 M270 262 H318 M250 202 H284 L302 226 H250 Z", 6), 9, pen);
        // The truck's outline leaves gaps from 78 to 122 and from 226 to 270, which the two wheels
        // of radius 22 fill exactly.
        canvas.Line(Shape.Circle(100, 264, 22), 9, pen);
        canvas.Line(Shape.Circle(248, 264, 22), 9, pen);
        // A pyramid of three, two and one. The coordinates are whole numbers, so the path's text
        // holds no decimal separator, which could differ by culture: the first hat starts with M54
        // 140 Q84 148 114 140.
        foreach (var (x, y) in new[] { (84f, 140f), (140, 140), (196, 140), (112, 104), (168, 104), (140, 68) })
            canvas.Line(Shape.Path($"M{x - 30} {y} Q{x} {y + 8} {x + 30} {y} M{x - 17} {y - 1} Q{x - 16} {y - 26} {x - 6} {y - 22} "
                + $"Q{x} {y - 18} {x + 6} {y - 22} Q{x + 16} {y - 26} {x + 17} {y - 1}"), 7, pen);
        canvas.Line(Shape.Path("M352 206 Q400 190 404 250 M386 238 L404 256 L422 234"), 9, 0xD8343E);
        canvas.Line(Shape.Path("M330 352 L438 318 Q446 346 434 372 L330 376 Z M330 352 L434 348", 5), 8, pen);
        canvas.Text("900 HATS", 140, 346, 46, pen);
        canvas.Text("KEY IN", 140, 392, 38, 0xD8343E);
    }
}
