using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Trash { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M20 32 H80 L74 88 C74 93 70 95 66 95 H34 C30 95 26 93 26 88 Z"), 0xE8EDF8, 0x9FAFC9);
        canvas.Line(Path("M38 48 L40 80 M50 48 V80 M62 48 L60 80"), 5, 0x6B7FA8);
        canvas.Part(Box(38, 9, 24, 16, 5), 0xE8EDF8, 0x9FAFC9, outline: 5);
        canvas.Part(Box(12, 20, 76, 13, 5), 0xF4F7FC, 0xB4C0D6);
    });
}
