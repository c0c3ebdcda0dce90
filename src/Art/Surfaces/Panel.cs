using static Art.Inking;

namespace Art;

partial class Surfaces
{
    /// <summary>The dark plate under currencies, timers and levels. With half its height as radius it is a pill.</summary>
    public static Sprite Panel(Tones tones, float radius, uint outline = Ink, float width = 6.5f, bool shadow = true) =>
        Shelf.Get((tones, radius, outline, width, shadow), () =>
            Rounded(radius, shadow ? Around(width, 9, 9) : Around(width), (canvas, shape) =>
            {
                if (shadow)
                    canvas.Shadow(shape, 9, 9, .43f);
                canvas.Outline(shape, width, outline);
                canvas.Fill(shape, tones.Top, tones.Bottom, bevel: 4.5f, light: .27f, dark: .2f);
            }));
}
