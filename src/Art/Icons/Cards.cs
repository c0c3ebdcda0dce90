using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Cards { get; } = Draw(canvas =>
    {
        canvas.Turned(-14, 50, 60, () => canvas.Part(Box(16, 14, 48, 68, 9), 0x7FB2FF, 0x2F62D8));
        canvas.Turned(8, 50, 60, () =>
        {
            canvas.Part(Box(34, 16, 50, 70, 9), 0xFFE27A, 0xFF9A1E);
            canvas.Fill(Star(59, 50, 18, 8.5f, round: 2), 0xFFFFFF, 0xFFF2C8);
        });
    });
}
