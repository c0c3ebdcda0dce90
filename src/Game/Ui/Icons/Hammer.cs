using Engine;
using static Game.Shape;

namespace Game;

partial class Icon
{
    public static Sprite Hammer { get; } = Draw(canvas => canvas.Turned(38, 39, 54, () =>
    {
        canvas.Part(Box(42, 34, 16, 66, 7), 0xFFB04A, 0xC8641A);
        canvas.Fill(Box(45, 64, 10, 30, 5), 0xA84E12, .5f);
        canvas.Part(Path("M18 8 H70 C80 8 88 14 92 26 L74 30 C72 36 68 38 62 38 H18 Z", round: 5), 0xE8EFFA, 0x8FA0C0);
        canvas.Part(Box(10, 4, 18, 38, 6), 0xF7FAFF, 0xA9B8D2);
    }));
}
