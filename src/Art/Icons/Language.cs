using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Language { get; } = Draw(canvas =>
    {
        canvas.Part(Circle(50, 50, 41), 0x7FD0FF, 0x2478E8, bevel: 4);
        canvas.Line(Path("M50 11 V89 M11 50 H89 M50 11 C26 28 26 72 50 89 C74 72 74 28 50 11 M18 30 H82 M18 70 H82"), 4, 0xEAF8FF);
    });
}
