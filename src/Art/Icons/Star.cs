using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Star { get; } = Draw(canvas =>
    {
        var star = Star(50, 53, 46, 23, round: 7);
        canvas.Part(star, 0xFFEC5E, 0xFF9F0F, bevel: 5);
        canvas.Gleam(star, 16, 12);
    });
}
