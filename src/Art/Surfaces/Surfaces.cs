using SkiaSharp;

namespace Art;

/// <summary>
/// What windows and controls are made of, drawn in the colours they are asked for. All measures are canvas units. Equal
/// wishes get the same sprite.
/// </summary>
public static partial class Surfaces
{
    static readonly SpriteShelf Shelf = new();

    /// <summary>A box with round corners that stretches to any size.</summary>
    static Drawing Rounded(float radius, Edges bleed, Action<SKCanvas, SKPath> draw) =>
        new(radius * 2 + 8, radius * 2, (canvas, size) =>
        {
            using var shape = Shape.Box(0, 0, size.Width, size.Height, radius);
            draw(canvas, shape);
        })
        {
            Border = new(radius + 1, radius),
            Bleed = bleed,
        };

    /// <summary>Room for an outline and for the shadow that falls below it.</summary>
    static Edges Around(float outline, float down = 0, float blur = 0)
    {
        var side = outline + blur * 2.4f + 1;
        return new(side, Math.Max(outline + 1, side - down), side, side + down);
    }
}
