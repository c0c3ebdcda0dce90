using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>Shapes drawn as SVG, for models: an emblem that stands out of a can, a star, a letter.</summary>
public static class Cutout
{
    const int CurveSteps = 7;

    /// <summary>The corners of a shape drawn on a grid of 100, around its middle. Curves become short lines.</summary>
    /// <param name="size">The width of the whole grid, in metres.</param>
    public static Vector2[] Of(string svg, float size = 2, float round = 0)
    {
        using var path = Shape.Path(svg, round);
        var points = new List<Vector2>();
        using var iterator = path.CreateRawIterator();
        var corners = new SKPoint[4];
        SKPathVerb verb;
        while ((verb = iterator.Next(corners)) != SKPathVerb.Done)
            if (verb == SKPathVerb.Move)
                Add(corners[0]);
            else if (verb == SKPathVerb.Line)
                Add(corners[1]);
            else if (verb != SKPathVerb.Close)
                AddCurve(verb, verb == SKPathVerb.Conic ? iterator.ConicWeight() : 1);
        if (Vector2.Distance(points[0], points[^1]) < .012f * size)
            points.RemoveAt(points.Count - 1);
        return [.. points];

        void AddCurve(SKPathVerb kind, float weight)
        {
            for (var i = 1; i <= CurveSteps; i++)
            {
                var t = (float)i / CurveSteps;
                Add(kind == SKPathVerb.Cubic
                    ? Mix(Arc(corners[0], corners[1], corners[2], 1, t), Arc(corners[1], corners[2], corners[3], 1, t), t)
                    : Arc(corners[0], corners[1], corners[2], weight, t));
            }
        }

        void Add(SKPoint point)
        {
            var here = new Vector2(point.X - 50, 50 - point.Y) / 100 * size;
            if (points.Count == 0 || Vector2.Distance(points[^1], here) > .012f * size)
                points.Add(here);
        }
    }

    static SKPoint Mix(SKPoint a, SKPoint b, float t) => new(a.X + (b.X - a.X) * t, a.Y + (b.Y - a.Y) * t);

    /// <summary>A point of a curve that the middle corner pulls towards itself.</summary>
    static SKPoint Arc(SKPoint a, SKPoint b, SKPoint c, float weight, float t)
    {
        float first = (1 - t) * (1 - t), middle = 2 * t * (1 - t) * weight, last = t * t, sum = first + middle + last;
        return new((a.X * first + b.X * middle + c.X * last) / sum, (a.Y * first + b.Y * middle + c.Y * last) / sum);
    }
}
