namespace Art;

partial class Surfaces
{
    /// <summary>The bar along the lower edge of the screen, or along the upper one.</summary>
    /// <param name="tones">The colours of the place that the bar belongs to.</param>
    public static Sprite Dock(bool above = false, Tones? tones = null) => Shelf.Get((above, tones ?? Tones.Dock), () => new(100, 210, (canvas, size) =>
    {
        using var shape = above
            ? Shape.Box(0, -60, size.Width, size.Height + 60, 36)
            : Shape.Box(0, 0, size.Width, size.Height + 60, 36);
        canvas.Shadow(shape, above ? 9 : -7, 13, .47f);
        canvas.Outline(shape, 7.3f);
        canvas.Fill(shape, (tones ?? Tones.Dock).Top, (tones ?? Tones.Dock).Bottom, bevel: 5.5f, light: .31f, dark: 0);
    })
    {
        Border = new(37, above ? 2 : 37, 37, above ? 37 : 2),
        Bleed = new(32, above ? 0 : 40, 32, above ? 40 : 0),
    });

    /// <summary>The same bar at the left edge. Its right corners are round, and its light comes from above, as on all plates.</summary>
    public static Sprite Spine(float width, float height, Tones tones) => Shelf.Get((width, height, tones), () => new(width, height, canvas =>
    {
        using var shape = Shape.Box(-60, 0, width + 60, height, 40);
        canvas.Shadow(shape, 8, 14, .47f);
        canvas.Outline(shape, 7.3f);
        canvas.Fill(shape, tones.Top, tones.Bottom, bevel: 5.5f, light: .31f, dark: 0);
    }) { Bleed = new(0, 40, 40, 40), Detail = 1.4f });
}
