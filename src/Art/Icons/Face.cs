using SkiaSharp;
using static Art.Inking;
using static Art.Shape;

namespace Art;

partial class Icon
{
    /// <summary>The friendly head that people icons share, without hair.</summary>
    static void Face(this SKCanvas canvas)
    {
        canvas.Part(Circle(50, 44, 25), 0xFFD2A6, 0xF0A874);
        canvas.Fill(Oval(41, 46, 3.4f, 4.6f), Ink);
        canvas.Fill(Oval(59, 46, 3.4f, 4.6f), Ink);
        canvas.Line(Path("M41 56 C46 62 54 62 59 56"), 3.4f, Ink);
    }
}
