using Engine;
using SkiaSharp;

namespace Game;

/// <summary>Makes drawings of photographs.</summary>
static class ThingDrawings
{
    /// <summary>White lines where light or shape changes, and a breath of white over the rest.</summary>
    public static SKBitmap AsPlan(this SKBitmap picture)
    {
        const float strength = 3.2f, least = .16f, rim = 3;
        var (width, height) = (picture.Width, picture.Height);
        var (light, cover) = (new float[width * height], new float[width * height]);
        var from = picture.GetPixelSpan();
        for (var i = 0; i < light.Length; i++)
        {
            // The colours are multiplied with the cover already.
            light[i] = (from[i * 4] * .35f + from[i * 4 + 1] * .5f + from[i * 4 + 2] * .15f) / 255;
            cover[i] = from[i * 4 + 3] / 255f;
        }
        var drawing = new SKBitmap(picture.Info);
        var to = drawing.GetPixelSpan();
        for (var i = 0; i < light.Length; i++)
        {
            var line = Math.Max(Edge(light, i) * strength - least, Edge(cover, i) * rim);
            var ground = cover[i] * .1f + .28f * light[i];
            to.Slice(i * 4, 4).Fill((byte)(Math.Clamp(line + ground * (1 - line), 0, 1) * 255));
        }
        return drawing;

        float Edge(float[] of, int at)
        {
            const int reach = 1;
            var (x, y) = (at % width, at / width);
            var (left, right) = (Math.Max(0, x - reach), Math.Min(width - 1, x + reach));
            var (above, below) = (Math.Max(0, y - reach) * width, Math.Min(height - 1, y + reach) * width);
            var here = y * width;
            var across = of[above + right] + 2 * of[here + right] + of[below + right] - of[above + left] - 2 * of[here + left] - of[below + left];
            var down = of[below + left] + 2 * of[below + x] + of[below + right] - of[above + left] - 2 * of[above + x] - of[above + right];
            return MathF.Sqrt(across * across + down * down) / 4;
        }
    }

    /// <summary>The shape alone, without its holes, which would leave scribbles.</summary>
    public static SKBitmap AsMark(this SKBitmap picture)
    {
        const float shrunk = .9f;
        var (solidity, rim) = (picture.Width * .025f, picture.Width * .0215f);
        var drawing = new SKBitmap(picture.Info);
        using var canvas = new SKCanvas(drawing);
        canvas.Clear();
        // So that the rim has room.
        canvas.Translate(picture.Width * (1 - shrunk) / 2, picture.Height * (1 - shrunk) / 2);
        canvas.Scale(shrunk);
        using var image = SKImage.FromBitmap(picture);
        using var fat = SKImageFilter.CreateDilate(solidity, solidity);
        using var solid = SKImageFilter.CreateErode(solidity, solidity, fat);
        using var wide = SKImageFilter.CreateDilate(rim, rim, solid);
        using var smooth = SKImageFilter.CreateBlur(1, 1, wide);
        using var white = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcIn);
        Stamp(smooth, SKBlendMode.SrcOver);
        Stamp(solid, SKBlendMode.DstOut);
        using (var pale = new SKPaint { Color = SKColors.White.WithAlpha(46) })
            canvas.SaveLayer(pale);
        Stamp(solid, SKBlendMode.SrcOver);
        canvas.Restore();
        return drawing;

        void Stamp(SKImageFilter shape, SKBlendMode mode)
        {
            using var paint = new SKPaint { ColorFilter = white, ImageFilter = shape, BlendMode = mode };
            canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear), paint);
        }
    }
}
