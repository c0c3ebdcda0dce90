using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Plus { get; } = Draw(canvas =>
        canvas.Fill(Path("M38 14 H62 V38 H86 V62 H62 V86 H38 V62 H14 V38 H38 Z", round: 5), 0xFFFFFF, 0xEAFBE6));
}
