using Engine;

namespace Game;

partial class Surfaces
{
    /// <summary>A bright plate with strong edges: a manager's card, a column's head, a prize on a ladder.</summary>
    public static Sprite Block(Tones tones, float radius, bool shadow = true) =>
        Once((tones, radius, shadow), () => new(radius * 2 + 8, radius * 2, (canvas, size) =>
        {
            using var shape = Shape.Box(0, 0, size.Width, size.Height, radius);
            if (shadow)
                canvas.Shadow(shape, 8, 8, .37f);
            canvas.Outline(shape, 7);
            canvas.Fill(shape, tones.Top, tones.Bottom, bevel: 5.5f);
        })
        {
            Border = new(radius + 1, radius),
            Bleed = shadow ? Around(7, 8, 8) : Around(7),
        });
}
