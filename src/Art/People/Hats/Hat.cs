using System.Numerics;
using static System.MathF;

namespace Art;

/// <summary>Hats. They take the person's hat colour, and the accent for bands and badges.</summary>
public static partial class Hat
{
    static readonly Finish Gold = Finish.Satin(0xFFD24A);

    /// <summary>A line around the head at a height, larger than it by a factor.</summary>
    static Vector3[] Band(Sculptor on, float y, float size)
    {
        var points = new Vector3[on.Corners(36, 12)];
        for (var i = 0; i < points.Length; i++)
            points[i] = on.Head.At(PI / 2 - i * Tau / points.Length, HeadShape.LatitudeAt(y)) * new Vector3(size, 1, size);
        return points;
    }

    /// <summary>An oval that rises at its left and right by a lift, as brims do.</summary>
    static Vector3[] Oval(Sculptor on, float y, float width, float depth, float lift = 0)
    {
        var points = new Vector3[on.Corners(40, 12)];
        for (var i = 0; i < points.Length; i++)
        {
            var (sin, cos) = SinCos(i * Tau / points.Length);
            points[i] = new(cos * width, y + lift * Pow(Abs(cos), 2.2f), sin * depth);
        }
        return points;
    }
}
