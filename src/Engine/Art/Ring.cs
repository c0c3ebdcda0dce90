using System.Numerics;
using static System.MathF;

namespace Engine;

/// <summary>Level outlines that <see cref="MeshBuilder.Loft"/> joins into a body. Rings of one body have equally many points.</summary>
public static class Ring
{
    public static Vector3[] Circle(float height, float radius, int sides = 16, float depthScale = 1) =>
        Shape(height, sides, _ => radius, depthScale);

    /// <summary>Every second point at the inner radius: ribs of a cactus, a leaf of lettuce.</summary>
    public static Vector3[] Star(float height, float outer, float inner, int sides) =>
        Shape(height, sides, i => i % 2 == 0 ? outer : inner);

    /// <summary>The radius of each point by its number.</summary>
    public static Vector3[] Shape(float height, int sides, Func<int, float> radius, float depthScale = 1)
    {
        var points = new Vector3[sides];
        for (var i = 0; i < sides; i++)
        {
            var (sin, cos) = SinCos(i * Tau / sides);
            points[i] = new(cos * radius(i), height, sin * radius(i) * depthScale);
        }
        return points;
    }

    /// <summary>A rectangle with round corners, each of the given number of steps.</summary>
    public static Vector3[] Rectangle(float height, float left, float right, float back, float front, float corner, int steps = 4)
    {
        corner = Min(corner, Min(right - left, front - back) / 2);
        ReadOnlySpan<(float X, float Z)> centers =
        [
            (right - corner, back + corner), (right - corner, front - corner),
            (left + corner, front - corner), (left + corner, back + corner),
        ];
        var points = new Vector3[4 * (steps + 1)];
        for (var i = 0; i < points.Length; i++)
        {
            var (quarter, step) = Math.DivRem(i, steps + 1);
            var (sin, cos) = SinCos((quarter - 1 + (float)step / steps) * PI / 2);
            points[i] = new(centers[quarter].X + cos * corner, height, centers[quarter].Z + sin * corner);
        }
        return points;
    }
}
