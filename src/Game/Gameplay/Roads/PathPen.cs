using System.Numerics;

namespace Game;

/// <summary>Draws the way of a car from pose to pose, turning as gently as the distance between them allows.</summary>
public sealed class PathPen
{
    readonly List<Vector3> _points = [];
    Vector3 _direction;

    public PathPen(Vector3 start, Vector3 direction)
    {
        _points.Add(start);
        _direction = Vector3.Normalize(direction);
    }

    public PathPen To(Vector3 point, Vector3 direction)
    {
        direction = Vector3.Normalize(direction);
        var reach = Vector3.Distance(_points[^1], point) * (Vector3.Dot(_direction, direction) > .99f ? 1 / 3f : .42f);
        return To(point, direction, reach, reach);
    }

    /// <summary>Turns where it is told to.</summary>
    /// <param name="before">Metres along the old direction that pull at the way, and along the new one.</param>
    public PathPen To(Vector3 point, Vector3 direction, float before, float after)
    {
        _points.AddRange([_points[^1] + _direction * before, point - direction * after, point]);
        _direction = direction;
        return this;
    }

    public PathPen Straight(Vector3 point) => To(point, point - _points[^1]);

    /// <summary>Draws on along the road, at a distance east of its middle.</summary>
    public PathPen Along(RoadCourse road, float east, float from, float to, float y)
    {
        var heading = Math.Sign(to - from);
        foreach (var z in road.Cut(from, to).Skip(1))
            To(road.At(east, z, y), road.Direction(z, east) * heading);
        return this;
    }

    /// <summary>A stretch of another path.</summary>
    public static BezierPath Part(BezierPath path, float from, float to)
    {
        var pen = new PathPen(path.PointAt(from), path.DirectionAt(from));
        var count = (int)MathF.Ceiling(to - from);
        for (var i = 1; i <= count; i++)
        {
            var (end, reach) = (float.Lerp(from, to, (float)i / count), (to - from) / count / 3);
            var (point, direction) = (path.PointAt(end), path.DirectionAt(end));
            pen._points.AddRange([pen._points[^1] + pen._direction * reach, point - direction * reach, point]);
            pen._direction = direction;
        }
        return pen.Done();
    }

    public BezierPath Done() => new([.. _points]);
}
