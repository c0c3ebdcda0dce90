using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Duck { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M8 58 C20 64 30 60 36 56 C36 50 30 44 30 32 C30 16 42 8 54 8 C68 8 78 18 78 32 C78 44 72 50 72 54 C86 58 92 66 90 76 C88 90 74 94 52 94 C24 94 6 84 8 58 Z"),
            0xFFE85A, 0xFFB81E);
        canvas.Part(Path("M74 28 L96 32 C98 40 88 44 74 42 Z"), 0xFF9A2E, 0xE8651E, outline: 4, bevel: 2);
        canvas.Fill(Circle(60, 28, 5), 0x1B2545);
    });
}
