using static Art.Inking;

namespace Art;

partial class Icon
{
    public static Sprite DoubleProfit { get; } = Multiplied("x2");
    public static Sprite TripleProfit { get; } = Multiplied("x3");

    static Sprite Multiplied(string times) => Draw(canvas =>
    {
        canvas.Draw(Bolt);
        canvas.Embossed(times, 56, 94, 46, 0xFFFFFF, Ink, 5.5f);
    }, $"Profit {times}");
}
