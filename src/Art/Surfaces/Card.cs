namespace Art;

partial class Surfaces
{
    /// <summary>Around the card that was chosen.</summary>
    public static Sprite Rim { get; } = new("rim", new(120, 120, (canvas, size) =>
    {
        using var rim = Shape.Box(0, 0, size.Width, size.Height, 34);
        canvas.Line(rim, 25, Inking.Ink);
        canvas.Line(rim, 14, 0xFFD23C);
    }) { Border = new(50), Bleed = new(16) });

    /// <summary>The line around a sheet, and around one that waits for the player or is his own.</summary>
    public const uint CardLine = 0xE2C694, LitCardLine = 0x63B845;

    /// <summary>A sheet on cream: a value, a list row. Its thin line carries the state, such as green for what can be claimed.</summary>
    public static Sprite Card(Tones tones, uint line, float radius, bool shadow = false) => Shelf.Get((tones, line, radius, shadow), () =>
        Rounded(radius, shadow ? Around(3, 6, 7) : Around(3), (canvas, shape) =>
        {
            if (shadow)
                canvas.Shadow(shape, 6, 7, .2f);
            canvas.Fill(shape, tones.Top, tones.Bottom);
            canvas.Line(shape, 5.5f, line);
        }));
}
