/*
 * Paints a framed scene on a canvas of 300 x 240 and bends it into a curled sheet. The painting
 * runs from back to front, sky, sun, hills, ground and then the men, since each shape covers what
 * was drawn before it.
 */
using static System.MathF;

namespace Stories;

partial class Clues
{
    /// <summary>An old photo of two men: one digs, one points. There is a hat, and a yellow scarf.</summary>
    public static readonly Trinket OldPhoto = new("old photo", (mesh, decals) =>
    {
        var print = decals.Board(3, 2.4f, canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 300, 240), 0xFFF9EC, 0xF2E2C4);
            // The same path serves as backdrop and as clip, and is disposed when the painter ends.
            using var window = Shape.Box(14, 14, 272, 196, 3);
            canvas.Fill(window, 0xF2D8AC, 0xD8AC78);
            canvas.Save();
            canvas.ClipPath(window, SkiaSharp.SKClipOperation.Intersect, true);
            canvas.Fill(Shape.Circle(226, 62, 22), 0xFFF0D0);
            canvas.Fill(Shape.Path("M0 136 L60 96 L104 130 L160 88 L214 132 L300 104 V240 H0 Z"), 0xC09060);
            canvas.Fill(Shape.Path("M0 162 Q150 146 300 166 V240 H0 Z"), 0x9A6C46);
            // The man who digs.
            canvas.Fill(Shape.Path("M66 196 L78 150 L72 112 Q84 96 104 104 L122 142 L106 152 L104 196 H90 L92 160 L82 196 Z", 5), 0x4A3020);
            canvas.Line(Shape.Path("M84 122 L120 146 M112 120 L142 190"), 9, 0x4A3020);
            canvas.Fill(Shape.Path("M130 180 L152 186 L148 214 L132 210 Z", 3), 0x6A5A50);
            canvas.Fill(Shape.Circle(98, 88, 17), 0xC89468);
            canvas.Fill(Shape.Oval(98, 74, 34, 7), 0xFFF3D4);
            canvas.Fill(Shape.Path("M80 74 Q80 48 92 50 Q99 56 106 50 Q117 48 117 74 Z"), 0xFFF3D4);
            canvas.Fill(Shape.Path("M94 94 q10 -8 20 0 q-10 8 -20 0 Z"), 0xFFFFFF);
            // The man who points.
            canvas.Fill(Shape.Path("M202 198 V118 Q214 100 232 118 V198 H220 V160 H214 V198 Z", 5), 0x5A3A26);
            canvas.Line(Shape.Path("M208 122 L164 108"), 10, 0x5A3A26);
            canvas.Fill(Shape.Circle(216, 92, 16), 0xD8A478);
            canvas.Fill(Shape.Path("M198 106 Q216 118 234 106 L238 116 Q244 140 236 152 L228 122 Q212 126 198 116 Z", 3), 0xFFC81E);
            // Lifts the clip: the caption at y = 231 lies below the window, which ends at 210, and
            // would be cut off.
            canvas.Restore();
            canvas.Text("FORTY YEARS AGO", 150, 231, 17, 0x8A6A48);
        }, 2);
        // The cube keeps the middle nearly flat and curls the sides by up to .14. The top left
        // corner bends further, by .28 x 1.1 = .308 at its tip.
        mesh.Sheet(print, (x, y) => new((x - .5f) * 2.5f, (.5f - y) * 2, .14f * Pow(Abs(x - .5f) * 2, 3) + (x < .14f && y < .14f ? (.28f - x - y) * 1.1f : 0)), 14, 10, 0xE8DCC8);
    }, -8, 4, -4);
}
