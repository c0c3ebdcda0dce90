using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A picture as code, in canvas units. The atlas turns it into pixels at the resolution the screen needs.</summary>
/// <param name="draw">Draws the picture at the given size, which differs from the native one only in sliced drawings.</param>
public sealed class Drawing(float width, float height, Action<SKCanvas, SKSize> draw)
{
    public Drawing(float width, float height, Action<SKCanvas> draw) : this(width, height, (canvas, _) => draw(canvas)) { }

    public Vector2 Size => new(width, height);

    /// <summary>
    /// The sides that keep their shape when the picture is stretched. A drawing with borders is drawn anew for each height,
    /// so that gradients and gloss fit, and stretched in width.
    /// </summary>
    public Edges Border { get; init; }

    /// <summary>How far outline and shadow reach beyond the size.</summary>
    public Edges Bleed { get; init; }

    /// <summary>Pixels wanted for each pixel on screen. Soft glows need few.</summary>
    public float Detail { get; init; } = 2;

    /// <summary>Draws into another picture, such as that of a sign in the world, with its top left corner at 0.</summary>
    public void Draw(SKCanvas canvas, Vector2 size) => draw(canvas, new(size.X, size.Y));
}
