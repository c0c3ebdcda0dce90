using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Close { get; } = Draw(canvas => canvas.Turned(45, 50, 50, () =>
    {
        var cross = Path("M39 8 H61 V39 H92 V61 H61 V92 H39 V61 H8 V39 H39 Z", round: 5);
        canvas.Outline(cross, 5, 0x8E1512);
        canvas.Fill(cross, 0xFFFFFF, 0xFFE8E4);
    }));
}
