using Engine;

namespace Game;

partial class Surfaces
{
    /// <summary>A sheet on cream: a value, a list row. Its thin line carries the state, such as green for what can be claimed.</summary>
    public static Sprite Card(Tones tones, uint line, float radius, bool shadow = false) =>
        Once((tones, line, radius, shadow), () => new(radius * 2 + 8, radius * 2, (canvas, size) =>
        {
            using var shape = Shape.Box(0, 0, size.Width, size.Height, radius);
            if (shadow)
                canvas.Shadow(shape, 6, 7, .2f);
            canvas.Fill(shape, tones.Top, tones.Bottom);
            canvas.Line(shape, 5.5f, line);
        })
        {
            Border = new(radius + 1, radius),
            Bleed = shadow ? Around(3, 6, 7) : Around(3),
        });
}
