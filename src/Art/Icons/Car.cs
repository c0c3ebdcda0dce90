using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Car { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M14 70 H86 V86 C86 92 74 92 74 86 V80 H26 V86 C26 92 14 92 14 86 Z"), 0x3A4568, 0x2A3354, outline: 5);
        canvas.Part(Path("M24 42 L31 20 C33 14 36 12 42 12 H58 C64 12 67 14 69 20 L76 42 Z"), 0xFF8A5C, 0xE8452F);
        canvas.Fill(Path("M32 42 L37 22 H63 L68 42 Z", round: 3), 0xBDEBFF, 0x5FB6EE, bevel: 2);
        canvas.Part(Box(10, 38, 80, 36, 12), 0xFF7A5C, 0xDB3325);
        canvas.Fill(Circle(25, 54, 8.5f), 0xFFFBD8, 0xFFE27A, bevel: 2);
        canvas.Fill(Circle(75, 54, 8.5f), 0xFFFBD8, 0xFFE27A, bevel: 2);
        canvas.Fill(Box(38, 52, 24, 11, 4), 0x3A2030, 0x2A1828);
    });
}
