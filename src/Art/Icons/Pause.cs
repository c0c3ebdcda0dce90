using Engine;
using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Pause { get; } = Draw(canvas =>
        canvas.Part(Path("M20 14 H42 V86 H20 Z M58 14 H80 V86 H58 Z", round: 6), 0xFFFFFF, 0xE4ECFA, bevel: 0));
}
