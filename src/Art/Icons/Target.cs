using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Target { get; } = Draw(canvas =>
    {
        canvas.Part(Circle(50, 50, 42), 0xFF6A5A, 0xD8281E, bevel: 4);
        canvas.Fill(Circle(50, 50, 29), 0xFFFFFF, 0xE2E8F4);
        canvas.Fill(Circle(50, 50, 17), 0xFF6A5A, 0xD8281E, bevel: 2);
        canvas.Fill(Circle(50, 50, 6), 0xFFF3C4);
    });
}
