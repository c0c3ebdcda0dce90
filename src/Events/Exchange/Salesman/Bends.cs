using System.Numerics;

namespace Events;

static class Bends
{
    /// <summary>Rounds the corners of a way.</summary>
    /// <param name="steps">How many points are laid between two of the way's own.</param>
    public static Vector3[] Smooth(int steps, params ReadOnlySpan<Vector3> way)
    {
        var path = new List<Vector3>();
        for (var i = 0; i + 1 < way.Length; i++)
            for (var step = 0; step < steps; step++)
            {
                Vector3 before = way[Math.Max(i - 1, 0)], from = way[i], to = way[i + 1], after = way[Math.Min(i + 2, way.Length - 1)];
                var t = (float)step / steps;
                path.Add(.5f * (2 * from + (to - before) * t + (2 * before - 5 * from + 4 * to - after) * t * t + (3 * from - before - 3 * to + after) * t * t * t));
            }
        path.Add(way[^1]);
        return [.. path];
    }
}
