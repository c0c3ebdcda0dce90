using System.Numerics;
using SkiaSharp;

namespace Art;

partial class Surfaces
{
    /// <summary>The coloured head of a page or popup: rays from behind what it shows, and a darker line below.</summary>
    /// <param name="light">Where the rays come from.</param>
    /// <param name="radius">The radius of the upper corners.</param>
    public static Sprite Header(Vector2 size, Tones tones, uint line, Vector2 light, float radius = 0) =>
        Shelf.Get((size, tones, line, light, radius), () => new(size.X, size.Y, canvas =>
        {
            const float lineHeight = 11;
            using var whole = Shape.Box(0, 0, size.X, size.Y + radius, radius);
            canvas.ClipRect(new(0, 0, size.X, size.Y));
            canvas.ClipPath(whole, SKClipOperation.Intersect, true);
            using var ground = Shape.Box(0, 0, size.X, size.Y - lineHeight);
            canvas.Fill(ground, tones.Top, tones.Bottom);
            canvas.Sunrise(light, Math.Max(size.X, size.Y) * 1.15f, Math.Min(size.Y, 520), Inking.Shaded(tones.Top, 1.6f));
            using var edge = Shape.Box(0, size.Y - lineHeight, size.X, lineHeight);
            canvas.Fill(edge, line);
        })
        {
            // A page's header is large and has no round corners to keep sharp.
            Detail = radius > 0 ? 2 : 1,
        });
}
