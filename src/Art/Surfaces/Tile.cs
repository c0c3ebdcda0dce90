namespace Art;

partial class Surfaces
{
    /// <summary>A ware in the shop, outlined in a dark tone of its own colour.</summary>
    public static Sprite Tile(Tones tones, uint line, float radius) => Shelf.Get((tones, line, radius), () =>
        Rounded(radius, Around(5.5f, 7, 7), (canvas, shape) =>
        {
            canvas.Shadow(shape, 7, 7, .27f);
            canvas.Outline(shape, 5.5f, line);
            canvas.Fill(shape, tones.Top, tones.Bottom, bevel: 4.5f, dark: 0);
        }));
}
