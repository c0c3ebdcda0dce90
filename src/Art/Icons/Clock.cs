using static Art.Inking;
using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Clock { get; } = Draw(canvas =>
    {
        canvas.Part(Circle(50, 52, 40), 0xFF8A4A, 0xE0521E);
        canvas.Fill(Circle(50, 52, 30), 0xFFFFFF, 0xDFE7F5);
        canvas.Line(Path("M50 52 V33 M50 52 L63 59"), 7, Ink);
    });
}
