using Engine;
using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Gold { get; } = Draw(canvas =>
    {
        foreach (var (x, y) in new[] { (8, 56), (50, 56), (29, 26) })
            canvas.Part(Path($"M{x + 8} {y} H{x + 34} L{x + 42} {y + 30} H{x} Z", round: 3), 0xFFEC7A, 0xF5A01A, outline: 5, bevel: 4);
    });
}
