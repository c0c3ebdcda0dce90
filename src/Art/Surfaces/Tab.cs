namespace Art;

partial class Surfaces
{
    /// <summary>A tab. The chosen one has no lower edge: it runs into the page.</summary>
    public static Sprite Tab(bool chosen) => Shelf.Get(chosen, () => new(90, 84, (canvas, size) =>
    {
        using var shape = Shape.Box(0, 0, size.Width, size.Height + 50, 37);
        canvas.ClipRect(new(-10, -10, size.Width + 10, size.Height));
        canvas.Outline(shape, 6.5f);
        if (chosen)
            canvas.Fill(shape, 0xFFFDF4, 0xFFE8BC);
        else
            canvas.Fill(shape, 0x4A66B8, 0x2C4288, bevel: 4.5f, light: .35f, dark: 0);
    })
    {
        Border = new(38, 38, 38, 2),
        Bleed = new(8, 8, 8, 0),
    });
}
