using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Mail { get; } = Draw(canvas =>
    {
        canvas.Part(Box(8, 20, 84, 60, 8), 0xFFFFFF, 0xD5DEF0);
        canvas.Line(Path("M14 27 L50 56 L86 27"), 6, 0x8FA2C2);
        canvas.Part(Circle(50, 55, 10), 0xFF6A5C, 0xD92B3A, outline: 4, bevel: 2);
    });
}
