using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Wheel { get; } = Draw(canvas =>
    {
        canvas.Part(Circle(50, 50, 42), 0xFFDA5A, 0xF59A12, bevel: 4);
        uint[] colors = [0xFF5A4E, 0xFFFFFF, 0x2E8BFF, 0xFFFFFF];
        for (var field = 0; field < 8; field++)
            canvas.Turned(field * 45, 50, 50, () => canvas.Fill(Path("M50 50 L50 17 A33 33 0 0 1 73.33 26.67 Z"), colors[field % 4]));
        canvas.Part(Circle(50, 50, 9), 0xFFEC5E, 0xFF9F0F, outline: 4, bevel: 2);
    });
}
