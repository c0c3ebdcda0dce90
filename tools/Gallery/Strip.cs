using SkiaSharp;

namespace Gallery;

/// <summary>Several moments of a motion side by side.</summary>
static class Strip
{
    const int Columns = 6, Gap = 6;

    public static SKBitmap Join(IReadOnlyList<SKBitmap> moments)
    {
        var (width, height) = (moments[0].Width / 2, moments[0].Height / 2);
        var rows = (moments.Count + Columns - 1) / Columns;
        var strip = new SKBitmap(Math.Min(Columns, moments.Count) * (width + Gap), rows * (height + Gap));
        using var canvas = new SKCanvas(strip);
        for (var i = 0; i < moments.Count; i++)
        {
            using var image = SKImage.FromBitmap(moments[i]);
            canvas.DrawImage(image, SKRect.Create(i % Columns * (width + Gap), i / Columns * (height + Gap), width, height),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        return strip;
    }
}
