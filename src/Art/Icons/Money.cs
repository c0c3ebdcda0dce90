using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Money { get; } = Draw(canvas =>
    {
        canvas.Part(Box(13, 17, 80, 48, 8), 0x7BE07A, 0x2FA84F);
        canvas.Part(Box(8, 26, 80, 48, 8), 0x7BE07A, 0x2FA84F);
        canvas.Fill(Box(15, 33, 66, 34, 5), 0x4CC768, 0x3DB55A);
        canvas.Fill(Circle(48, 50, 14), 0xD9FFD0, 0xA9F0A2, bevel: 2);
        canvas.Fill(Letters("$", 48, 59, 25), 0x1E7F3A);
    });
}
