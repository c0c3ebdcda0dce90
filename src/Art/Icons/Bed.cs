using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Bed { get; } = Draw(canvas =>
    {
        canvas.Part(Box(8, 22, 12, 68, 5), 0xB5703A, 0x7E4622);
        canvas.Part(Box(10, 56, 82, 24, 6), 0xFF7A6A, 0xD2303C);
        canvas.Part(Box(80, 48, 12, 42, 5), 0xB5703A, 0x7E4622);
        canvas.Part(Box(20, 40, 28, 20, 8), 0xFFFFFF, 0xD5DEF0, outline: 5);
    });
}
