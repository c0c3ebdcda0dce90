namespace Art;

partial class Surfaces
{
    /// <summary>A flat patch without an outline: the ground of rewards and icons, or the shape of a mask.</summary>
    public static Sprite Plate(Tones tones, float radius) => Shelf.Get((tones, radius), () =>
        Rounded(radius, new(1), (canvas, shape) => canvas.Fill(shape, tones.Top, tones.Bottom)));
}
