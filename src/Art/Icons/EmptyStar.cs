using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite EmptyStar { get; } = Draw(canvas =>
    {
        var star = Star(50, 53, 46, 23, round: 7);
        canvas.Outline(star);
        canvas.Fill(star, 0x2A375F, 0x3B4C80, bevel: -1);
        canvas.Line(star, 3, 0x5A70AE);
    });
}
