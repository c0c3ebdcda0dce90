using static Art.Shape;

namespace Art;

partial class Icon
{
    /// <summary>Points down.</summary>
    public static Sprite Pointer { get; } = Draw(canvas =>
        canvas.Part(Path("M50 95 L8 50 H31 V7 H69 V50 H92 Z", round: 8), 0xFFE27A, 0xFF9A2A));
}
