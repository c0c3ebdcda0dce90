using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Crown { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M12 78 L6 28 L30 48 L50 16 L70 48 L94 28 L88 78 Z", round: 4), 0xFFEC5E, 0xFF9F0F, bevel: 5);
        canvas.Fill(Circle(50, 62, 7), 0xFF5A4E, 0xC81F2E, bevel: 2);
        canvas.Fill(Circle(28, 64, 5), 0x5CCBFF, 0x1E7FE0, bevel: 2);
        canvas.Fill(Circle(72, 64, 5), 0x5CCBFF, 0x1E7FE0, bevel: 2);
    });
}
