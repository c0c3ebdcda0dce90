using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Key { get; } = Draw(canvas => canvas.Turned(-45, 50, 50, () =>
    {
        var key = Path("M24 29 A21 21 0 0 1 44 43 H94 V66 H83 V57 H74 V66 H63 V57 H44 A21 21 0 1 1 24 29 Z", round: 3);
        canvas.Part(key, 0xFFEC7A, 0xF59A12, bevel: 4);
        canvas.Part(Circle(22, 50, 7), 0xB96A06, 0xB96A06, outline: 0, bevel: 0);
    }));
}
