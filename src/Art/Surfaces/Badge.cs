namespace Art;

partial class Surfaces
{
    /// <summary>The red mark with a number that says: look here. Long numbers widen it.</summary>
    public static Sprite Badge(Tones tones, float height) => Shelf.Get((tones, height), () => new(height, height, (canvas, size) =>
    {
        using var shape = Shape.Box(0, 0, size.Width, size.Height, size.Height / 2);
        canvas.Outline(shape, 4.6f, 0xFFFFFF);
        canvas.Fill(shape, tones.Top, tones.Bottom, bevel: 3.7f);
    })
    {
        Border = new(height / 2 - .5f),
        Bleed = Around(4.6f),
    });
}
