using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Hourglass { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M24 14 H76 C76 38 58 42 58 50 C58 58 76 62 76 86 H24 C24 62 42 58 42 50 C42 42 24 38 24 14 Z"), 0xEAF8FF, 0xA9D8F4);
        canvas.Fill(Path("M32 30 H68 C64 40 54 42 50 49 C46 42 36 40 32 30 Z M50 60 C58 66 68 72 70 84 H30 C32 72 42 66 50 60 Z"), 0xFFC93A, 0xF59A12);
        canvas.Part(Box(16, 6, 68, 12, 5), 0xD98F4E, 0x9A5526, outline: 5);
        canvas.Part(Box(16, 82, 68, 12, 5), 0xD98F4E, 0x9A5526, outline: 5);
    });
}
