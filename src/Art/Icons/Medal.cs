using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Medal { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M30 56 L50 64 L36 96 L29 85 L15 87 Z", round: 2), 0xFF7A6A, 0xE0313E, outline: 5);
        canvas.Part(Path("M70 56 L50 64 L64 96 L71 85 L85 87 Z", round: 2), 0xFF7A6A, 0xE0313E, outline: 5);
        var seal = Star(50, 43, 39, 33, round: 3, points: 12);
        canvas.Part(seal, 0x7FD0FF, 0x2478E8, bevel: 3);
        canvas.Part(Star(50, 45, 25, 12.5f, round: 3), 0xFFEC5E, 0xFF9F0F, outline: 3, bevel: 2.5f);
        canvas.Gleam(seal, 16, 10);
    });
}
