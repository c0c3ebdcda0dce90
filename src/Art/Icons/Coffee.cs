using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Coffee { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M22 30 H78 L71 90 C70 95 67 96 62 96 H38 C33 96 30 95 29 90 Z"), 0xFFFFFF, 0xDDE4F2);
        canvas.Fill(Path("M24.5 48 H75.5 L72.5 74 H27.5 Z"), 0xE08A44, 0xB5602A, bevel: 2);
        canvas.Fill(Star(50, 61, 10, 4.6f, round: 2), 0xFFF3D0, 0xFFE7B0);
        canvas.Part(Box(16, 20, 68, 14, 6), 0x8A5A3A, 0x5E3822);
        canvas.Part(Box(26, 9, 48, 13, 5), 0x9A6844, 0x6E4630, outline: 5);
    });
}
