using Engine;
using static Game.Inking;
using static Game.Shape;

namespace Game;

partial class Icon
{
    public static Sprite Chest { get; } = Draw(canvas =>
    {
        canvas.Part(Box(10, 44, 80, 44, 7), 0xC9763A, 0x8E4420);
        canvas.Part(Path("M10 46 V38 C10 18 22 12 34 12 H66 C78 12 90 18 90 38 V46 Z"), 0xE8964E, 0xB35E2C);
        canvas.Fill(Box(20, 13, 12, 75, 2), 0xFFE062, 0xF0A01C);
        canvas.Fill(Box(68, 13, 12, 75, 2), 0xFFE062, 0xF0A01C);
        canvas.Fill(Box(10, 42, 80, 8), 0xFFE062, 0xF0A01C);
        canvas.Part(Box(39, 36, 22, 25, 6), 0xFFF08A, 0xFFB420, outline: 4);
        canvas.Fill(Circle(50, 46, 4.5f), Ink);
        canvas.Fill(Box(48, 46, 4, 9, 1), Ink);
    });
}
