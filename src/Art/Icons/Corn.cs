using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Corn { get; } = Draw(canvas => canvas.Turned(18, 50, 50, () =>
    {
        canvas.Part(Path("M50 4 C68 10 74 36 72 76 C70 92 30 92 28 76 C26 36 32 10 50 4 Z"), 0xFFE45A, 0xF0A818);
        for (var i = 0; i < 15; i++)
            canvas.Fill(Circle(38 + i % 3 * 12, 22 + i / 3 * 13, 4.4f), 0xFFF6A8);
        canvas.Part(Path("M50 96 C20 92 12 66 16 44 C30 56 46 70 50 96 C54 70 70 56 84 44 C88 66 80 92 50 96 Z"), 0x8FDB50, 0x3F9A34, outline: 5);
    }));
}
