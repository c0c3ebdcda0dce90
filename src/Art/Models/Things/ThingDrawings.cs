using SkiaSharp;

namespace Art;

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
        const float shrunk = .9f, ground = .18f;
        var (width, height) = (picture.Width, picture.Height);
        var drawing = new SKBitmap(picture.Info);
        using (var canvas = new SKCanvas(drawing))
        using (var image = SKImage.FromBitmap(picture))
        {
            canvas.Clear();
            // So that the rim has room.
            canvas.Translate(width * (1 - shrunk) / 2, height * (1 - shrunk) / 2);
            canvas.Scale(shrunk);
            canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
        }
        var pixels = drawing.GetPixelSpan();
        var cover = new byte[width * height];
        for (var i = 0; i < cover.Length; i++)
            cover[i] = pixels[i * 4 + 3];
        var (gap, rim) = ((int)(width * .025f), (int)(width * .0215f));
        var solid = Invert(Widen(Invert(Widen(cover, gap)), gap));
        var wide = Widen(solid, rim);
        for (var i = 0; i < cover.Length; i++)
            pixels.Slice(i * 4, 4).Fill((byte)(wide[i] - solid[i] + solid[i] * ground));
        return drawing;

        byte[] Widen(byte[] shape, int reach) => Spread(Spread(shape, reach, 1), reach, width);

        // The largest neighbour along a row or a column.
        byte[] Spread(byte[] shape, int reach, int step)
        {
            var (result, length) = (new byte[shape.Length], step == 1 ? width : height);
            for (var i = 0; i < shape.Length; i++)
            {
                var place = step == 1 ? i % width : i / width;
                var (first, last) = (i - Math.Min(reach, place) * step, i + Math.Min(reach, length - 1 - place) * step);
                byte most = 0;
                for (var at = first; at <= last && most < 255; at += step)
                    most = Math.Max(most, shape[at]);
                result[i] = most;
            }
            return result;
        }

        static byte[] Invert(byte[] shape) => Array.ConvertAll(shape, cover => (byte)(255 - cover));
    }
}
