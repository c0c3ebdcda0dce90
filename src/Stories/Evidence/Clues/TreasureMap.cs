using static System.MathF;

namespace Stories;

partial class Clues
{
    /// <summary>A map of three states. Its X marks a small June.</summary>
    public static readonly Trinket TreasureMap = new("treasure map", (mesh, decals) =>
    {
        var print = decals.Board(3, 2.7f, canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 300, 270), 0xFFE4B0, 0xF2C88A);
            canvas.Fill(Shape.Path("M16 40 L92 24 L100 112 L30 122 Z", 12), 0xE89A5C);
            canvas.Fill(Shape.Path("M24 146 L108 136 L116 244 L20 240 Z", 12), 0x7FB45A);
            canvas.Line(Shape.Path("M56 74 Q46 204 112 216 T196 206"), 10, 0xC01E34, 16, 11);
            canvas.Line(Shape.Path("M128 116 Q120 84 134 58"), 9, 0x8A5A2E);
            foreach (var leaf in new[] { "M134 58 Q116 40 98 56", "M134 58 Q122 30 108 30", "M134 58 Q146 30 160 36", "M134 58 Q154 46 166 66" })
                canvas.Line(Shape.Path(leaf), 9, 0x2E9A4A);
            // June, with the X on her.
            canvas.Fill(Shape.Path("M152 226 Q156 188 202 186 Q250 188 254 226 Z"), 0x1FA098);
            canvas.Fill(Shape.Path("M244 110 Q282 130 264 190 Q252 214 240 192 Q256 160 236 126 Z"), 0x6E4632);
            canvas.Fill(Shape.Oval(202, 144, 44, 46), 0xF2B98A);
            canvas.Fill(Shape.Path("M178 188 H226 L202 216 Z", 4), 0xE8392F);
            canvas.Fill(Shape.Oval(202, 108, 74, 15), 0xEBD9B4);
            canvas.Fill(Shape.Path("M160 106 Q160 54 186 58 Q202 68 218 58 Q244 54 244 106 Z"), 0xFFEBC4);
            canvas.Fill(Shape.Box(160, 92, 84, 13), 0x1E7F8C);
            foreach (var x in new[] { 187f, 217 })
                canvas.Fill(Shape.Oval(x, 142, 6, 9), Ink);
            canvas.Line(Shape.Path("M188 165 Q202 177 216 165"), 5, 0x8A3A22);
            foreach (var (width, color) in new[] { (25f, 0xFFFFFFu), (16f, 0xE0283Au) })
                canvas.Line(Shape.Path("M158 34 L246 116 M246 34 L158 116"), width, color);
        }, 2);
        mesh.Sheet(print, (x, y) => new((x - .5f) * 2.4f, (.5f - y) * 2.16f, .1f * Abs(Sin(x * PI * 1.5f)) + (x > .85f ? (x - .85f) * 1.2f : 0)), 18, 8, 0xD8A868);
    }, 0, 4);
}
