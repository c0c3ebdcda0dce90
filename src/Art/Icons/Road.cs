using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Road { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M34 10 H66 L92 92 H8 Z", round: 5), 0x7A8096, 0x474C60, bevel: 3);
        canvas.Fill(Box(48, 16, 4, 12, 1), 0xFFE27A, 0xFFBE2A);
        canvas.Fill(Box(47, 38, 6, 16, 1), 0xFFE27A, 0xFFBE2A);
        canvas.Fill(Box(46, 66, 8, 20, 1), 0xFFE27A, 0xFFBE2A);
    });
}
