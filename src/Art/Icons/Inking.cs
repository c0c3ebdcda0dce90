using SkiaSharp;

namespace Art;

/// <summary>The strokes that give all drawings one hand: dark outline, clean gradient, light from above.</summary>
static class Inking
{
    public const uint Ink = 0x1B2545;

    /// <summary>A whole part: outline, gradient and bevel.</summary>
    public static void Part(this SKCanvas canvas, SKPath shape, uint top, uint bottom, float outline = 6, float bevel = 3.5f)
    {
        canvas.Outline(shape, outline);
        canvas.Fill(shape, top, bottom, bevel);
    }

    /// <summary>Covers the shape and a rim around it.</summary>
    public static void Outline(this SKCanvas canvas, SKPath shape, float width = 6, uint color = Ink)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true, Color = Tone(color), Style = SKPaintStyle.StrokeAndFill, StrokeWidth = width * 2, StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>A colour running down into another. The bevel lights the upper edges and darkens the lower ones; a negative one is sunk.</summary>
    public static void Fill(
        this SKCanvas canvas, SKPath shape, uint top, uint bottom, float bevel = 0, float light = .6f, float dark = .24f)
    {
        var bounds = shape.TightBounds;
        using var gradient = SKShader.CreateLinearGradient(
            new(0, bounds.Top), new(0, bounds.Bottom), [Tone(top), Tone(bottom)], SKShaderTileMode.Clamp);
        using (var paint = new SKPaint { IsAntialias = true, Shader = gradient })
            canvas.DrawPath(shape, paint);
        if (bevel == 0)
            return;
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        canvas.Edge(shape, bounds, bevel, new(255, 255, 255, (byte)(light * 255)));
        canvas.Edge(shape, bounds, -bevel, new(0, 0, 30, (byte)(dark * 255)));
        canvas.Restore();
    }

    public static void Fill(this SKCanvas canvas, SKPath shape, uint color, float alpha = 1)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = Tone(color, alpha) };
        canvas.DrawPath(shape, paint);
    }

    public static void Line(this SKCanvas canvas, SKPath path, float width, uint color, params float[] dashes)
    {
        using var dash = dashes.Length > 0 ? SKPathEffect.CreateDash(dashes, 0) : null;
        using var paint = new SKPaint
        {
            IsAntialias = true, Color = Tone(color), Style = SKPaintStyle.Stroke, StrokeWidth = width, PathEffect = dash,
            StrokeCap = dash is null ? SKStrokeCap.Round : SKStrokeCap.Butt, StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(path, paint);
    }

    /// <summary>A bar or tube: a line with an outline of its own.</summary>
    public static void Tube(this SKCanvas canvas, SKPath path, float width, uint color, float outline = 6)
    {
        canvas.Line(path, width + outline * 2, Ink);
        canvas.Line(path, width, color);
    }

    /// <param name="widest">The greatest width: longer words get smaller letters.</param>
    public static void Text(this SKCanvas canvas, string text, float x, float baseline, float size, uint color, float widest = float.PositiveInfinity) =>
        canvas.Fill(canvas.Letters(text, x, baseline, size, widest), color);

    /// <summary>Letters with an outline that is heavier below, as texts have it.</summary>
    public static void Embossed(this SKCanvas canvas, string text, float x, float baseline, float size, uint color, uint outline, float width)
    {
        canvas.Outline(canvas.Letters(text, x, baseline + width * .8f, size), width, outline);
        var letters = canvas.Letters(text, x, baseline, size);
        canvas.Outline(letters, width, outline);
        canvas.Fill(letters, color);
    }

    /// <summary>The text in the player's language. A translation may be twice as wide as the English words, as far as the picture reaches.</summary>
    static SKPath Letters(this SKCanvas canvas, string text, float x, float baseline, float size, float widest = float.PositiveInfinity)
    {
        var (words, picture) = (Lettering.Translated(text), canvas.LocalClipBounds);
        if (words != text && float.IsPositiveInfinity(widest))
            widest = Math.Min(Shape.Letters(text, x, baseline, size).TightBounds.Width * 2, (Math.Min(x - picture.Left, picture.Right - x) - 8) * 1.86f);
        return Shape.Letters(words, x, baseline, size, widest);
    }

    /// <summary>A slanting streak of light across a polished shape on the icons' grid.</summary>
    public static void Gleam(this SKCanvas canvas, SKPath shape, float x, float width, float alpha = .32f)
    {
        using var streak = Shape.Path($"M{x + 30} 0 H{x + 30 + width} L{x + width - 10} 100 H{x - 10} Z");
        canvas.Shine(shape, streak, alpha);
    }

    /// <summary>Brightens the part of a shape that a light covers.</summary>
    public static void Shine(this SKCanvas canvas, SKPath shape, SKPath light, float alpha)
    {
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        canvas.Fill(light, 0xFFFFFF, alpha);
        canvas.Restore();
    }

    /// <summary>The soft shadow below a part that lies on another.</summary>
    public static void Shadow(this SKCanvas canvas, SKPath shape, float down, float blur, float alpha)
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { IsAntialias = true, Color = new(16, 12, 40, (byte)(alpha * 255)), MaskFilter = soft };
        canvas.Save();
        canvas.Translate(0, down);
        canvas.DrawPath(shape, paint);
        canvas.Restore();
    }

    /// <summary>Draws something turned about a point.</summary>
    public static void Turned(this SKCanvas canvas, float degrees, float x, float y, Action draw)
    {
        canvas.Save();
        canvas.RotateDegrees(degrees, x, y);
        draw();
        canvas.Restore();
    }

    /// <summary>Draws something smaller, with its corner at a point.</summary>
    public static void Placed(this SKCanvas canvas, float x, float y, float scale, Action draw)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale);
        draw();
        canvas.Restore();
    }

    public static SKColor Tone(uint color, float alpha = 1) =>
        new((byte)(color >> 16), (byte)(color >> 8), (byte)color, (byte)(alpha * 255));

    /// <summary>A colour in more light, or in less.</summary>
    public static uint Shaded(uint color, float light)
    {
        return Part(16) | Part(8) | Part(0);

        uint Part(int shift) => (uint)Math.Min(255, (color >> shift & 255) * light) << shift;
    }

    /// <summary>Paints the strip of a clipped shape that its own copy, moved down or up, leaves bare.</summary>
    static void Edge(this SKCanvas canvas, SKPath shape, SKRect bounds, float shift, SKColor color)
    {
        using var rest = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        bounds.Inflate(30, 30);
        rest.AddRect(bounds, SKPathDirection.Clockwise);
        rest.AddPath(shape, 0, shift, SKPathAddMode.Append);
        using var strip = rest.Detach();
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawPath(strip, paint);
    }
}
