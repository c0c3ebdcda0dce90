using Engine;
using static Game.Shape;

namespace Game;

partial class Icon
{
    public static Sprite Trash { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M20 32 H80 L74 88 C74 93 70 95 66 95 H34 C30 95 26 93 26 88 Z"), 0xE8EDF8, 0x9FAFC9);
        canvas.Line(Path("M38 46 L40 80 M50 46 V80 M62 46 L60 80"), 5, 0x6B7FA8);
        canvas.Part(Path("M38 22 V12 H62 V22 M12 20 H88 V32 H12 Z", round: 3), 0xF4F7FC, 0xB4C0D6, outline: 5);
    });
}
