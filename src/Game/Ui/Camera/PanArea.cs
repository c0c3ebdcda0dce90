using System.Numerics;

namespace Game;

/// <summary>The ground that may be in the middle of the picture. Its outline lies between two others with the same number of corners.</summary>
public readonly struct PanArea(IReadOnlyList<Vector2> from, IReadOnlyList<Vector2> to, float share)
{
    /// <summary>Metres by which the view can be dragged beyond the edge.</summary>
    public const float Give = 6;

    public static readonly PanArea Everywhere = new([new(-1e4f, -1e4f), new(1e4f, -1e4f), new(1e4f, 1e4f), new(-1e4f, 1e4f)]);

    public PanArea(IReadOnlyList<Vector2> corners) : this(corners, corners, 0) { }

    /// <summary>The nearest point inside.</summary>
    public Vector2 Clamp(Vector2 point)
    {
        if (Contains(point))
            return point;
        var nearest = Corner(0);
        for (var i = 0; i < from.Count; i++)
        {
            var (start, end) = (Corner(i), Corner(i + 1));
            var along = Vector2.Dot(point - start, end - start) / Math.Max((end - start).LengthSquared(), 1e-9f);
            var onEdge = Vector2.Lerp(start, end, Math.Clamp(along, 0, 1));
            if (Vector2.DistanceSquared(point, onEdge) < Vector2.DistanceSquared(point, nearest))
                nearest = onEdge;
        }
        return nearest;
    }

    /// <summary>Lets a point go beyond the edge, but the further it is pulled, the less it moves.</summary>
    public Vector2 Resist(Vector2 point) => Beyond(point, static pulled => Give * (1 - MathF.Exp(-pulled / Give)));

    /// <summary>The reverse of <see cref="Resist"/>: the point to which a finger would have to pull to get here.</summary>
    public Vector2 PullFor(Vector2 point) => Beyond(point, static given => -Give * MathF.Log(Math.Max(1 - given / Give, .001f)));

    Vector2 Beyond(Vector2 point, Func<float, float> metres)
    {
        var inside = Clamp(point);
        var beyond = Vector2.Distance(point, inside);
        return beyond < 1e-4f ? point : inside + (point - inside) / beyond * metres(beyond);
    }

    Vector2 Corner(int index) => Vector2.Lerp(from[index % from.Count], to[index % from.Count], share);

    bool Contains(Vector2 point)
    {
        var isInside = false;
        for (var i = 0; i < from.Count; i++)
        {
            var (start, end) = (Corner(i), Corner(i + 1));
            if (start.Y > point.Y != end.Y > point.Y && point.X < (end.X - start.X) * (point.Y - start.Y) / (end.Y - start.Y) + start.X)
                isInside = !isInside;
        }
        return isInside;
    }
}
