using SkiaSharp;
using static Art.Inking;
using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Speed { get; } = Draw(canvas =>
    {
        canvas.Part(Circle(50, 54, 40), 0x4A5A8A, 0x2A3766);
        canvas.Fill(Circle(50, 54, 31), 0xFFFFFF, 0xDFE7F5);
        canvas.Line(Arc(160), 8, 0x35C457);
        canvas.Line(Arc(236), 8, 0xFFC62E);
        canvas.Line(Arc(312), 8, 0xFF5A4E);
        canvas.Line(Path("M50 56 L66 40"), 7, Ink);
        canvas.Fill(Circle(50, 56, 7), Ink);

        static SKPath Arc(float start)
        {
            using var arc = new SKPathBuilder();
            arc.AddArc(new(26, 30, 74, 78), start + 4, 60);
            return arc.Detach();
        }
    });
}
