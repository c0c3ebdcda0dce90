namespace Art;

partial class Surfaces
{
    /// <summary>The drop that holds a coin over a car that has paid. Its tip is the middle of the lower edge.</summary>
    public static Sprite Pin() => Shelf.Get("white", () => new(110, 139, canvas =>
    {
        using var shape = Shape.Path("M55 139 C42 117 0 102 0 55 A55 55 0 1 1 110 55 C110 102 68 117 55 139 Z");
        canvas.Shadow(shape, 7, 7, .43f);
        canvas.Outline(shape, 6.5f);
        canvas.Fill(shape, 0xFFFFFF, 0xDCE6F8);
    })
    {
        Bleed = Around(6.5f, 7, 7),
    });
}
