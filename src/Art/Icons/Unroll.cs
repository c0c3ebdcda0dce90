using static Art.Shape;

namespace Art;

partial class Icon
{
    /// <summary>An arrow that says: there is more below.</summary>
    public static Sprite Unroll { get; } = Draw(canvas => canvas.Line(Path("M22 38 L50 66 L78 38"), 17, 0xFFFFFF));

    public static Sprite RollUp { get; } = Draw(canvas => canvas.Line(Path("M22 62 L50 34 L78 62"), 17, 0xFFFFFF));
}
