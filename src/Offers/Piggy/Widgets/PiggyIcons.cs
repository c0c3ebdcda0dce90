using static Art.Icon;
using static Art.Inking;
using static Art.Shape;

namespace Offers;

static class PiggyIcons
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

    /// <summary>The piggy bank, sitting in a car of this colour.</summary>
    public static Sprite PiggyCar(uint paint) => Draw(canvas =>
    {
        canvas.Placed(3, -6, .94f, () => canvas.Draw(PiggyBank));
        canvas.Part(Box(10, 62, 84, 22, 10), paint, paint, outline: 5);
        foreach (var x in new[] { 30, 74 })
        {
            canvas.Part(Circle(x, 84, 10), 0x4A5270, 0x2A2F3E, outline: 4, bevel: 0);
            canvas.Fill(Circle(x, 84, 4.5f), 0xE6EDF8);
        }
    }, nameof(PiggyCar));
}
