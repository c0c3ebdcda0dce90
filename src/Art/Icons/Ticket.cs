using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Ticket { get; } = Draw(canvas => canvas.Turned(-14, 50, 50, () =>
    {
        canvas.Part(Path("M6 28 H94 V42 A9 9 0 0 0 94 60 V74 H6 V60 A9 9 0 0 0 6 42 Z"), 0xFFB95C, 0xF0701E, bevel: 4);
        canvas.Line(Path("M70 31 V72"), 3.5f, 0xFFE9B8, 6, 5);
        canvas.Fill(Star(40, 52, 17, 8, round: 2), 0xFFFBE0, 0xFFF0A8);
    }));
}
