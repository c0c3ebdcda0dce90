using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite HotDog { get; } = Draw(canvas => canvas.Turned(-28, 50, 50, () =>
    {
        canvas.Part(Box(6, 24, 88, 52, 26), 0xFFC068, 0xE08A34);
        canvas.Part(Box(0, 36, 100, 26, 13), 0xFF6A4A, 0xC8301E, outline: 4);
        canvas.Line(Path("M14 52 L26 44 L38 54 L50 44 L62 54 L74 44 L86 52"), 6, 0xFFE04A);
    }));
}
