namespace Art;

partial class Surfaces
{
    /// <summary>Leads from a bubble to a speaker on its left, and hides the bubble's outline where they meet.</summary>
    internal static Sprite SideTail() => Shelf.Get("cream", () => new(50, 70, canvas =>
    {
        using var shape = Shape.Path("M70 -4 L6 44 L70 72 Z", round: 5);
        canvas.ClipRect(new(-12, -12, 50, 82));
        canvas.Save();
        canvas.ClipRect(new(-12, -12, 46, 82));
        canvas.Outline(shape, 9);
        canvas.Restore();
        canvas.Fill(shape, 0xFFF6E4);
    })
    {
        Bleed = new(12, 12, 0, 12),
    });
}
