using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Favour { get; } = Draw(canvas =>
    {
        canvas.Turned(-10, 50, 50, () =>
        {
            canvas.Part(Box(8, 22, 84, 58, 6), 0xFFFFFF, 0xC3CDE6);
            canvas.Line(Path("M13 27 L50 56 L87 27"), 4, 0x7684A4);
            canvas.Part(Star(50, 56, 18, 15, round: 2, points: 10), 0xFF6A5A, 0xC01F2E, outline: 3, bevel: 2.5f);
            canvas.Line(Circle(50, 56, 8), 3, 0x8E1420);
        });
    });
}
