using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Bell { get; } = Draw(canvas =>
    {
        canvas.Part(Circle(50, 82, 11), 0xF0A01C, 0xC97A08);
        canvas.Part(Path("M50 10 C70 10 78 26 78 44 C78 60 82 66 90 76 H10 C18 66 22 60 22 44 C22 26 30 10 50 10 Z", round: 4), 0xFFEC5E, 0xFF9F0F, bevel: 5);
    });
}
