using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Up { get; } = Draw(canvas =>
        canvas.Part(Path("M50 8 L90 50 H66 V92 H34 V50 H10 Z", round: 6), 0xFFFFFF, 0xDDF7D8, bevel: 0));
}
