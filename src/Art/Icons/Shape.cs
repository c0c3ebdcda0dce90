using SkiaSharp;

namespace Art;

/// <summary>The outlines that icons and surfaces are cut from.</summary>
static class Shape
{
    public static SKPath Circle(float x, float y, float radius) => Oval(x, y, radius, radius);

    public static SKPath Oval(float x, float y, float across, float down)
    {
        using var path = new SKPathBuilder();
        path.AddOval(new(x - across, y - down, x + across, y + down), SKPathDirection.Clockwise);
        return path.Detach();
    }

    public static SKPath Box(float x, float y, float width, float height, float radius = 0) =>
        Box(SKRect.Create(x, y, width, height), radius);

    public static SKPath Box(SKRect box, float radius)
    {
        using var path = new SKPathBuilder();
        path.AddRoundRect(box, radius, radius, SKPathDirection.Clockwise);
        return path.Detach();
    }

    /// <summary>A shape as SVG writes it, with its corners rounded.</summary>
    public static SKPath Path(string data, float round = 0) => Rounded(SKPath.ParseSvgPathData(data), round);

    /// <summary>A path with computed numbers. They get a decimal point, whatever the machine's language.</summary>
    public static SKPath Path(FormattableString data, float round = 0) => Path(FormattableString.Invariant(data), round);

    public static SKPath Star(float x, float y, float outer, float inner, float round = 0, int points = 5)
    {
        var corners = new SKPoint[points * 2];
        for (var i = 0; i < corners.Length; i++)
            corners[i] = Around(x, y, i * MathF.PI / points - MathF.PI / 2, i % 2 == 0 ? outer : inner);
        return Polygon(corners, round);
    }

    public static SKPath Cog(float x, float y, float outer, float inner, float round, int teeth)
    {
        var corners = new SKPoint[teeth * 4];
        for (var i = 0; i < teeth; i++)
        {
            var turn = i * 2 * MathF.PI / teeth;
            corners[i * 4] = Around(x, y, turn - .27f, inner);
            corners[i * 4 + 1] = Around(x, y, turn - .19f, outer);
            corners[i * 4 + 2] = Around(x, y, turn + .19f, outer);
            corners[i * 4 + 3] = Around(x, y, turn + .27f, inner);
        }
        return Polygon(corners, round);
    }

    /// <summary>Letters around a centre, standing on the given line.</summary>
    public static SKPath Letters(string text, float x, float baseline, float size, float widest = float.PositiveInfinity)
    {
        var letters = Font.Black.Outline(text, size);
        if (letters.TightBounds.Width > widest)
            letters = Font.Black.Outline(text, size * widest / letters.TightBounds.Width);
        letters.Offset(x - letters.TightBounds.MidX, baseline);
        return letters;
    }

    static SKPoint Around(float x, float y, float turn, float radius)
    {
        var (sin, cos) = MathF.SinCos(turn);
        return new(x + cos * radius, y + sin * radius);
    }

    static SKPath Polygon(SKPoint[] corners, float round)
    {
        using var path = new SKPathBuilder();
        path.AddPoly(corners, true);
        return Rounded(path.Detach(), round);
    }

    static SKPath Rounded(SKPath path, float radius)
    {
        if (radius <= 0)
            return path;
        using var corners = SKPathEffect.CreateCorner(radius);
        using var paint = new SKPaint { PathEffect = corners };
        return paint.GetFillPath(path) ?? path;
    }
}
