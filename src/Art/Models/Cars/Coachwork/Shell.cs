using System.Numerics;
using static System.MathF;

namespace Art;

/// <summary>
/// A curved body of sheet metal, given by lines that run along the car. A place on it is how far ahead it lies, and how far up
/// the side: from the sill (0) over the widest line (2) and the top of the fender (3) to the middle of the car (5).
/// </summary>
sealed partial class Shell
{
    public const float Widest = 2, FenderTop = 3, Middle = 5;

    public required float Rear { get; init; }
    public required float Nose { get; init; }
    public required Curve Width { get; init; }
    public required Curve Sill { get; init; }
    public required Curve Shoulder { get; init; }
    public required Curve Fender { get; init; }
    public required Curve Ridge { get; init; }

    /// <summary>How far out the top of the fender and the edge of the bonnet lie, as shares of the width.</summary>
    public Curve FenderShare { get; init; } = Line(.84f);
    public Curve BonnetShare { get; init; } = Line(.55f);

    public (float Ahead, float Height, float Radius)[] Arches { get; init; } = [];

    /// <summary>The length over which both ends are rounded, and what is left there of width and height.</summary>
    public float Round { get; init; } = .28f;
    public float EndWidth { get; init; } = .86f;
    public float EndHeight { get; init; } = .72f;

    /// <summary>Where the skin changes its look along the car.</summary>
    public float[] Cuts { get; init; } = [];

    public static Curve Line(float value) => new(new CurveKey(0, value));
    public static Curve Line(params ReadOnlySpan<(float Ahead, float Value)> points) => Curve.Through(points);

    /// <param name="side">1 on the right, -1 on the left.</param>
    /// <param name="lift">Metres off the skin.</param>
    public Vector3 At(float ahead, float up, float side = 1, float lift = 0)
    {
        var toEnd = Min(Nose - ahead, ahead - Rear);
        var full = toEnd >= Round ? 1 : Sqrt(Max(0, 1 - (1 - toEnd / Round) * (1 - toEnd / Round)));
        float width = Width.At(ahead), ridge = Ridge.At(ahead), sill = GetSill(ahead);
        // Over a large wheel the metal rises.
        var shoulder = Max(Shoulder.At(ahead), sill + .04f);
        var fender = Max(Fender.At(ahead), shoulder + .05f);
        ReadOnlySpan<Vector2> points =
        [
            new(width * .95f, sill), new(width, float.Lerp(sill, shoulder, .5f)), new(width * .985f, shoulder),
            new(width * FenderShare.At(ahead), fender), new(width * BonnetShare.At(ahead), float.Lerp(fender, ridge, .7f)), new(0, ridge),
        ];
        var i = Math.Clamp((int)up, 0, 4);
        // Beyond the middle the other side goes on.
        var next = i < 4 ? points[i + 2] : points[4] with { X = -points[4].X };
        var place = Bend(points[Math.Max(0, i - 1)], points[i], points[i + 1], next, up - i);
        var waist = (sill + fender) / 2;
        var at = new Vector3(side * place.X * float.Lerp(EndWidth, 1, full), waist + (place.Y - waist) * float.Lerp(EndHeight, 1, full), -ahead);
        return lift == 0 ? at : at + GetNormal(ahead, up, side) * lift;
    }

    float GetSill(float ahead)
    {
        var sill = Sill.At(ahead);
        foreach (var (middle, height, radius) in Arches)
            if (Abs(ahead - middle) is var away && away < radius)
                sill = Max(sill, height + Sqrt(radius * radius - away * away));
        return sill;
    }

    Vector3 GetNormal(float ahead, float up, float side)
    {
        const float step = .02f;
        var along = At(ahead + step, up, side) - At(ahead - step, up, side);
        var (low, high) = up > Middle - .1f ? (up - .05f, up) : (up, up + .05f);
        return Vector3.Normalize(Vector3.Cross(along, At(ahead, high, side) - At(ahead, low, side))) * side;
    }

    /// <summary>From the second to the third of four points. The line pulls a little less than it would to be quite smooth, which keeps creases crisp.</summary>
    static Vector2 Bend(Vector2 before, Vector2 from, Vector2 to, Vector2 after, float t)
    {
        const float pull = .42f;
        Vector2 leaving = (to - before) * pull, arriving = (after - from) * pull;
        float t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * from + (t3 - 2 * t2 + t) * leaving + (3 * t2 - 2 * t3) * to + (t3 - t2) * arriving;
    }
}
