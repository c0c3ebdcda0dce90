namespace Art;

partial class Surfaces
{
    /// <summary>The dark groove that a bar fills, lying or standing. Small ones have thinner outlines, or nobody would see what fills them.</summary>
    public static Sprite BarTrack(float thickness) => Shelf.Get(thickness, () =>
    {
        var outline = Math.Min(7.3f, thickness * .16f);
        return Rounded(thickness / 2, Around(outline), (canvas, shape) =>
        {
            canvas.Outline(shape, outline);
            canvas.Fill(shape, 0x141C38, 0x232F5A);
        });
    });

    /// <summary>What is done, never narrower than high.</summary>
    public static Sprite BarFill(Tones tones, float height) => Shelf.Get((tones, height), () => new(height + 20, height, (canvas, size) =>
    {
        using var shape = Shape.Box(0, 0, size.Width, size.Height, height / 2);
        using var gloss = Shape.Box(9, 4.5f, size.Width - 18, size.Height * .3f, 7);
        canvas.Fill(shape, tones.Top, tones.Bottom, bevel: 4.5f, light: .55f, dark: .2f);
        canvas.Shine(shape, gloss, .24f);
    })
    {
        Border = new(height / 2),
        Bleed = new(1),
    });
}
