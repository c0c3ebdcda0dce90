using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Bolt { get; } = Draw(canvas =>
        canvas.Part(Path("M60 4 L18 56 L44 56 L36 96 L82 40 L55 40 Z", round: 4), 0xFFF07A, 0xFFA512, outline: 6.5f, bevel: 4));
}
