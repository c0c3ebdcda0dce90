using System.Numerics;

namespace Engine;

/// <summary>A convex piece of the ground plane, seen from above.</summary>
sealed class GroundArea
{
    readonly Vector2[] _corners;
    readonly Vector2[] _outward;
    readonly Vector2 _min;
    readonly Vector2 _max;

    /// <summary>Takes the corners in either direction of turning.</summary>
    public GroundArea(ReadOnlySpan<Vector2> corners)
    {
        _corners = corners.ToArray();
        if (_corners.Length < 3)
            throw new ArgumentException("An area needs three corners", nameof(corners));
        if (Turn(0) < 0)
            Array.Reverse(_corners);
        _outward = new Vector2[_corners.Length];
        for (var i = 0; i < _corners.Length; i++)
        {
            if (Turn(i) <= 0)
                throw new ArgumentException("The corners of an area must all turn the same way", nameof(corners));
            var edge = Corner(i + 1) - _corners[i];
            _outward[i] = Vector2.Normalize(new(edge.Y, -edge.X));
        }
        (_min, _max) = (_corners.Aggregate(Vector2.Min), _corners.Aggregate(Vector2.Max));
    }

    public ReadOnlySpan<Vector2> Corners => _corners;

    /// <summary>The same area with every side moved outwards.</summary>
    public GroundArea Grown(float by)
    {
        var corners = new Vector2[_corners.Length];
        for (var i = 0; i < corners.Length; i++)
        {
            var before = _outward[(i + corners.Length - 1) % corners.Length];
            corners[i] = _corners[i] + (before + _outward[i]) * by / (1 + Vector2.Dot(before, _outward[i]));
        }
        return new(corners);
    }

    /// <summary>Whether the box around it comes within a distance of a point, along both axes.</summary>
    public bool IsNear(Vector2 point, float distance) =>
        point.X >= _min.X - distance && point.X <= _max.X + distance && point.Y >= _min.Y - distance && point.Y <= _max.Y + distance;

    public bool Contains(Vector2 point, float margin = 0)
    {
        for (var i = 0; i < _corners.Length; i++)
            if (Vector2.Dot(point - _corners[i], _outward[i]) > margin)
                return false;
        return true;
    }

    /// <summary>The part of a line that lies inside, as shares of the line. False when none does.</summary>
    public bool Clip(Vector2 from, Vector2 to, float margin, out float enter, out float leave)
    {
        enter = 0;
        leave = 1;
        if (Math.Min(from.X, to.X) > _max.X + margin || Math.Max(from.X, to.X) < _min.X - margin ||
            Math.Min(from.Y, to.Y) > _max.Y + margin || Math.Max(from.Y, to.Y) < _min.Y - margin)
            return false;
        for (var i = 0; i < _corners.Length; i++)
        {
            var start = Vector2.Dot(from - _corners[i], _outward[i]) - margin;
            var end = Vector2.Dot(to - _corners[i], _outward[i]) - margin;
            if (start > 0 && end > 0)
                return false;
            if (start > 0)
                enter = Math.Max(enter, start / (start - end));
            else if (end > 0)
                leave = Math.Min(leave, start / (start - end));
        }
        return enter < leave;
    }

    /// <summary>The point of an edge that is nearest to another point.</summary>
    public Vector2 NearestOnEdge(int edge, Vector2 point)
    {
        var start = _corners[edge];
        var along = Corner(edge + 1) - start;
        return start + along * Math.Clamp(Vector2.Dot(point - start, along) / along.LengthSquared(), 0, 1);
    }

    Vector2 Corner(int index) => _corners[index % _corners.Length];

    /// <summary>Above 0 where the outline turns left.</summary>
    float Turn(int corner)
    {
        var before = _corners[(corner + _corners.Length - 1) % _corners.Length];
        var (a, b) = (_corners[corner] - before, Corner(corner + 1) - _corners[corner]);
        return a.X * b.Y - a.Y * b.X;
    }
}
