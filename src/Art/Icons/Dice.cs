using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Dice { get; } = Draw(canvas => canvas.Turned(-10, 50, 50, () =>
    {
        canvas.Part(Box(14, 14, 72, 72, 18), 0xFFFFFF, 0xCFDAEE, bevel: 5);
        foreach (var (x, y) in new[] { (33, 33), (67, 33), (50, 50), (33, 67), (67, 67) })
            canvas.Fill(Circle(x, y, 8), 0xFF5A4E, 0xC81F2E);
    }));
}
