using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Play { get; } = Draw(canvas =>
        canvas.Part(Path("M26 12 L86 50 L26 88 Z", round: 8), 0xFFFFFF, 0xE4F8DE, bevel: 0));
}
