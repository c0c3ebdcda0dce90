using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Done { get; } = Draw(canvas =>
    {
        canvas.Part(Circle(50, 50, 40), 0x8BEA5C, 0x2FA83C);
        canvas.Fill(Path("M26 52 L35 43 L45 53 L66 32 L75 41 L45 71 Z", round: 3), 0xFFFFFF);
    });
}
