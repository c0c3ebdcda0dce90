using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>White pictures of letters and of their outlines in the atlas, to be tinted.</summary>
sealed class GlyphImages(Atlas atlas)
{
    /// <summary>Pixels for each pixel on screen, as for drawings.</summary>
    const float Detail = 2;

    /// <summary>Letters of nearly one size share a picture, or every step of a fitted text would need its own.</summary>
    const float SizeStep = 1.12f;

    const int LargestSize = 1000;

    readonly Dictionary<(FontFace Face, ushort Glyph, int Size, float Outline, float Drop), GlyphImage?> _images = [];

    public void Forget(Texture page)
    {
        foreach (var (key, image) in _images)
            if (image?.Texture == page)
                _images.Remove(key);
    }

    /// <param name="pixels">Size of the font on screen.</param>
    /// <param name="outline">None for the letter itself.</param>
    public GlyphImage? Find(FontFace face, ushort glyph, float pixels, TextOutline? outline)
    {
        var step = (int)MathF.Round(MathF.Log(Math.Clamp(pixels * Detail, 8, LargestSize), SizeStep));
        var key = (face, glyph, step, outline?.Width ?? 0, outline?.Drop ?? 0);
        if (!_images.TryGetValue(key, out var image))
            _images[key] = image = Draw(face, glyph, MathF.Pow(SizeStep, step), outline);
        return image;
    }

    GlyphImage? Draw(FontFace face, ushort glyph, float pixels, TextOutline? outline)
    {
        using var shape = face.Outline(glyph);
        if (shape is null || shape.IsEmpty)
            return null;
        var (width, drop) = ((outline?.Width ?? 0) * FontFace.OutlineSize, (outline?.Drop ?? 0) * FontFace.OutlineSize);
        var ink = shape.TightBounds;
        ink = new(ink.Left - width, ink.Top - width, ink.Right + width, ink.Bottom + width + drop);

        var scale = pixels / FontFace.OutlineSize;
        // A pixel more on each side holds the soft edge.
        var (across, down) = ((int)MathF.Ceiling(ink.Width * scale) + 2, (int)MathF.Ceiling(ink.Height * scale) + 2);
        var (texture, uvMin, uvMax) = atlas.Add(across, down, canvas =>
        {
            using var letter = face.Outline(glyph);
            using var paint = new SKPaint
            {
                IsAntialias = true, Color = SKColors.White, StrokeWidth = width * 2, StrokeJoin = SKStrokeJoin.Round,
                Style = outline is null ? SKPaintStyle.Fill : SKPaintStyle.StrokeAndFill,
            };
            canvas.Translate(1, 1);
            canvas.Scale(scale);
            canvas.Translate(-ink.Left, -ink.Top);
            canvas.DrawPath(letter, paint);
            if (drop <= 0)
                return;
            canvas.Translate(0, drop);
            canvas.DrawPath(letter, paint);
        });
        var min = new Vector2(ink.Left, ink.Top) / FontFace.OutlineSize - new Vector2(1 / pixels);
        return new(texture, uvMin, uvMax, min, min + new Vector2(across, down) / pixels);
    }
}

/// <summary>Where a letter's picture lies, and its corners as shares of the font size.</summary>
sealed record GlyphImage(Texture Texture, Vector2 UvMin, Vector2 UvMax, Vector2 Min, Vector2 Max);
