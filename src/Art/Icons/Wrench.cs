using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Wrench { get; } = Draw(canvas => canvas.Turned(45, 50, 50, () =>
    {
        canvas.Part(Path("M40 36 C26 28 24 8 39 -3 L39 15 L50 21 L61 15 L61 -3 C76 8 74 28 60 36 L60 70 C72 78 72 100 50 103 C28 100 28 78 40 70 Z", round: 4),
            0xF4F7FC, 0x9FAFC9);
        canvas.Fill(Circle(50, 86, 6.5f), 0x2B3A62);
    }));
}
