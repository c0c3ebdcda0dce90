using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Back { get; } = Draw(canvas =>
        canvas.Part(Path("M54 14 L18 50 L54 86 V64 H86 V36 H54 Z", round: 6), 0xFFFFFF, 0xE4ECFA, outline: 5, bevel: 0));
}
