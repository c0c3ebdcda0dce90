using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Check { get; } = Draw(canvas =>
    {
        var mark = Path("M14 54 L28 40 L43 55 L74 22 L88 36 L43 83 Z", round: 5);
        canvas.Outline(mark, 6, 0x14602A);
        canvas.Fill(mark, 0xFFFFFF, 0xE6FBE0);
    });
}
