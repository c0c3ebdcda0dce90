using Engine;
using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Minus { get; } = Draw(canvas =>
        canvas.Fill(Box(14, 38, 72, 24, 5), 0xFFFFFF, 0xEAFBE6));
}
