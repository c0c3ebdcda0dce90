using SkiaSharp;

namespace Engine;

/// <summary>A picture that stands in a text like a letter. Measures are shares of the font size.</summary>
/// <param name="Middle">How far its middle is above the baseline.</param>
sealed record TextSprite(Sprite Sprite, float Height, float Middle)
{
    public float Width => Height * Sprite.Size.X / Sprite.Size.Y;

    public SKRect Ink => SKRect.Create(0, -Middle - Height / 2, Width, Height);
}
