using System.Numerics;

namespace Engine;

/// <summary>A soft line through a few points.</summary>
public static class SmoothWay
{
    /// <param name="share">Of the way: each point is as far from the next.</param>
    public static Vector3 At(IReadOnlyList<Vector3> way, float share)
    {
        var i = Math.Clamp((int)(share * (way.Count - 1)), 0, way.Count - 2);
        Vector3 a = way[Math.Max(i - 1, 0)], b = way[i], c = way[i + 1], d = way[Math.Min(i + 2, way.Count - 1)];
        var t = share * (way.Count - 1) - i;
        return .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
    }

    /// <summary>More points on the same way.</summary>
    /// <param name="steps">From each point to the next.</param>
    public static Vector3[] Through(int steps, params IReadOnlyList<Vector3> way) =>
        [.. Enumerable.Range(0, (way.Count - 1) * steps + 1).Select(i => At(way, i / (float)((way.Count - 1) * steps)))];
}
