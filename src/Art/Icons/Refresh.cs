using static Art.Inking;
using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Refresh { get; } = Draw(canvas =>
    {
        var arrow = Path("M74 26 A34 34 0 1 0 84 50");
        var tip = Path("M56 38 L88 40 L86 8 Z", round: 3);
        canvas.Line(arrow, 23, Ink);
        canvas.Outline(tip);
        canvas.Line(arrow, 11, 0xFFFFFF);
        canvas.Fill(tip, 0xFFFFFF);
    });
}
