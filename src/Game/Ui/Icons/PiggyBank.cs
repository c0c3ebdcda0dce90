using Engine;
using static Game.Inking;
using static Game.Shape;

namespace Game;

partial class Icon
{
    public static Sprite PiggyBank { get; } = Draw(canvas =>
    {
        canvas.Part(Box(26, 72, 13, 20, 4), 0xFF8FB4, 0xE0608E);
        canvas.Part(Box(62, 72, 13, 20, 4), 0xFF8FB4, 0xE0608E);
        canvas.Part(Path("M10 52 C10 30 28 22 50 22 C74 22 92 34 92 54 C92 74 74 84 50 84 C28 84 10 74 10 52 Z"), 0xFFC0D6, 0xF57BA6, bevel: 5);
        canvas.Part(Path("M24 34 L20 12 L42 24 Z", round: 4), 0xFFA9C6, 0xF07AA4, outline: 5);
        canvas.Part(Box(4, 46, 19, 21, 8), 0xFFA9C6, 0xEC6C9A, outline: 5);
        canvas.Fill(Oval(10, 56, 2.2f, 4), 0xB8446E);
        canvas.Fill(Oval(17, 56, 2.2f, 4), 0xB8446E);
        canvas.Fill(Oval(34, 44, 4, 5), Ink);
        canvas.Fill(Circle(35.4f, 42, 1.5f), 0xFFFFFF);
        canvas.Fill(Box(48, 26, 24, 6, 3), 0xB8446E);
    });
}
