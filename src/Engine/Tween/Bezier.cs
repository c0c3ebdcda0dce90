using System.Numerics;

namespace Engine;

/// <summary>Curves given by a start, one or more points that draw them aside, and an end.</summary>
public static class Bezier
{
    /// <param name="t">From 0 to 1; beyond them the curve stays at its ends.</param>
    public static Vector3 At(ReadOnlySpan<Vector3> points, float t)
    {
        t = Math.Clamp(t, 0, 1);
        Span<Vector3> between = stackalloc Vector3[points.Length];
        points.CopyTo(between);
        for (var left = points.Length - 1; left > 0; left--)
            for (var i = 0; i < left; i++)
                between[i] = Vector3.Lerp(between[i], between[i + 1], t);
        return between[0];
    }
}
