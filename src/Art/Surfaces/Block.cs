namespace Art;

partial class Surfaces
{
    /// <summary>A bright plate with strong edges: a manager's card, a column's head, a prize on a ladder.</summary>
    public static Sprite Block(Tones tones, float radius, bool shadow = true) => Shelf.Get((tones, radius, shadow), () =>
        Rounded(radius, shadow ? Around(7, 8, 8) : Around(7), (canvas, shape) =>
        {
            if (shadow)
                canvas.Shadow(shape, 8, 8, .37f);
            canvas.Outline(shape, 7);
            canvas.Fill(shape, tones.Top, tones.Bottom, bevel: 5.5f);
        }));
}
