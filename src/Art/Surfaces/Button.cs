namespace Art;

partial class Surfaces
{
    /// <summary>The lip of a button with outline and shadow. The face lies on it and sinks by the height of the lip when pressed.</summary>
    public static Sprite ButtonBase(Look look, float radius) => Shelf.Get((look, radius), () =>
        Rounded(radius, Around(7.3f, 11, 9), (canvas, shape) =>
        {
            canvas.Shadow(shape, 11, 9, .47f);
            canvas.Outline(shape, 7.3f);
            canvas.Fill(shape, look.Lip);
        }));

    public static Sprite ButtonFace(Look look, float radius) => Shelf.Get((look, radius), () =>
        new(radius * 2 + 24, radius * 2, (canvas, size) =>
        {
            using var shape = Shape.Box(0, 0, size.Width, size.Height, radius);
            using var gloss = Shape.Box(9, 7, size.Width - 18, size.Height * .42f, radius * .75f);
            canvas.Fill(shape, look.Face.Top, look.Face.Bottom, bevel: 5.5f, dark: .12f);
            canvas.Shine(shape, gloss, .15f);
        })
        {
            Border = new(radius + 9, radius),
            Bleed = new(1),
        });
}
