using static System.MathF;

namespace Stories;

partial class Clues
{
    /// <summary>The deed that was in the hat's lining, with two folds and half a coffee ring.</summary>
    public static readonly Trinket Deed = new("deed", (mesh, decals) =>
    {
        var print = decals.Board(3, 3.7f, canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 300, 370), 0xFFF0C8, 0xF2D49A);
            canvas.Line(Shape.Box(12, 12, 276, 346, 6), 4, 0x9A6A2E);
            canvas.Line(Shape.Box(20, 20, 260, 330, 4), 2, 0x9A6A2E);
            (float Baseline, float Size, uint Ink)[] lines = [(72, 46, 0x5A2E12), (112, 31, 0x5A2E12), (152, 31, 0x5A2E12), (208, 58, 0xC01E34)];
            foreach (var (words, line) in "clue_deed_paper".Localized().Split('\n').Zip(lines))
                canvas.Text(words, 150, line.Baseline, line.Size, line.Ink, 250);
            canvas.Line(Shape.Path("M60 226 Q150 218 242 225"), 5, 0xC01E34);
            canvas.Line(Shape.Path("M44 300 C60 262 70 268 74 290 S90 306 98 270 S114 312 132 286"), 4, 0x1F3F9C);
            // The other half of the coffee ring is on Rusty's letter.
            canvas.Line(Shape.Path("M300 262 A58 58 0 0 0 300 362"), 13, 0xB8804A);
            canvas.Line(Shape.Path("M300 276 A44 44 0 0 0 300 348"), 3, 0xC89A64);
            foreach (var y in new[] { 123f, 247 })
                canvas.Fill(Shape.Box(0, y - 2, 300, 4), 0xC89A5A, .6f);
        }, 1.6f);
        // The folds divide the paper into three flat parts.
        mesh.Sheet(print, (x, y) => new((x - .5f) * 1.8f, (.5f - y) * 2.2f, .16f * Abs((y * 3 + 1) % 2 - 1)), 1, 12, 0xD8B078);
    }, -10, 4, -3);
}
