using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Calendar { get; } = Draw(canvas =>
    {
        canvas.Part(Box(12, 16, 76, 74, 10), 0xFFFFFF, 0xD5DEF0);
        canvas.Fill(Path("M12 40 V26 C12 19 16 16 22 16 H78 C84 16 88 19 88 26 V40 Z"), 0xFF6A5C, 0xE0313E, bevel: 3);
        canvas.Part(Box(28, 7, 8, 18, 4), 0xE8EDF8, 0xA9B8D4, outline: 4);
        canvas.Part(Box(64, 7, 8, 18, 4), 0xE8EDF8, 0xA9B8D4, outline: 4);
        canvas.Fill(Path("M28 63 L36 55 L46 65 L66 45 L74 53 L46 81 Z", round: 2), 0x4FD45E, 0x1FA548, bevel: 2);
    });
}
