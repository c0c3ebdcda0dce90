using SkiaSharp;

namespace Gallery;

/// <summary>Several moments of a motion side by side.</summary>
static class Strip
{
    const int Gap = 6;

    public static SKBitmap Join(IReadOnlyList<SKBitmap> moments, int columns = 6, float scale = .5f)
    {
        var (width, height) = ((int)(moments[0].Width * scale), (int)(moments[0].Height * scale));
        var rows = (moments.Count + columns - 1) / columns;
        var strip = new SKBitmap(Math.Min(columns, moments.Count) * (width + Gap), rows * (height + Gap));
        using var canvas = new SKCanvas(strip);
        for (var i = 0; i < moments.Count; i++)
        {
            using var image = SKImage.FromBitmap(moments[i]);
            canvas.DrawImage(image, SKRect.Create(i % columns * (width + Gap), i / columns * (height + Gap), width, height),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        return strip;
    }
}
