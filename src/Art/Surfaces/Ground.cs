namespace Art;

partial class Surfaces
{
    /// <summary>From one edge of the screen to the other.</summary>
    public static Sprite Ground(Tones tones) =>
        Shelf.Get(tones, () => new(8, 256, canvas => canvas.Fill(Shape.Box(-4, 0, 16, 256), tones.Top, tones.Bottom)) { Detail = .5f });
}
