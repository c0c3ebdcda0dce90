using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Pump { get; } = Draw(canvas =>
    {
        canvas.Part(Box(16, 10, 48, 80, 8), 0xFF6A5C, 0xD42A32);
        canvas.Fill(Box(25, 20, 30, 22, 4), 0xC8F4FF, 0x7FCBF0, bevel: 2);
        canvas.Part(Box(9, 84, 62, 10, 4), 0xF4F7FC, 0x9FAFC9, outline: 5);
        canvas.Tube(Path("M66 56 C78 54 74 78 82 78 C92 78 88 56 88 42 L76 26"), 7, 0xF4F7FC, outline: 5);
        canvas.Fill(Path("M40 50 C48 60 51 64 51 69 A11 11 0 0 1 29 69 C29 64 32 60 40 50 Z"), 0xFFFFFF, 0xFFE8E4);
    });
}
