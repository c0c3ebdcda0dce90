using System.Numerics;
using R3;

namespace Engine;

/// <summary>
/// Where people can walk, made of overlapping or touching areas less the obstacles on them, and the shortest ways over
/// it. A way only ever bends at inner corners of the ground, so those are found once and searched.
/// </summary>
public sealed class WalkableGround
{
    /// <summary>Gaps up to this width between areas are closed, and lines may run along an edge.</summary>
    const float Tolerance = .01f;

    /// <summary>How far outside an obstacle's edge people turn.</summary>
    const float Clearance = .02f;

    readonly float _radius;
    readonly List<GroundArea> _areas = [];
    readonly List<Obstacle> _obstacles = [];
    readonly List<Vector2> _areaBends = [];
    readonly List<Vector2> _bends = [];
    readonly List<int[]?> _links = [];
    readonly PriorityQueue<int, float> _open = new();
    float[] _costs = [];
    int[] _previous = [];
    bool _isKnown;

    /// <param name="radius">The distance that people keep from obstacles.</param>
    public WalkableGround(float radius = .3f) => _radius = radius;

    /// <summary>Adds ground with the given corners (x and z), which must be convex, until the result is disposed.</summary>
    public IDisposable Add(params ReadOnlySpan<Vector2> corners) => Add(_areas, new(corners));

    /// <summary>Adds something to walk around. The corners must be convex as well.</summary>
    /// <inheritdoc cref="Add(ReadOnlySpan{Vector2})"/>
    public IDisposable AddObstacle(params ReadOnlySpan<Vector2> corners)
    {
        var area = new GroundArea(corners).Grown(_radius);
        return Add(_obstacles, new(area, area.Grown(Clearance)));
    }

    /// <summary>The point itself where one can stand, else the nearest such point; null without any ground.</summary>
    public Vector3? Nearest(Vector3 point) =>
        Nearest(Flat(point)) is { } ground ? new(ground.X, point.Y, ground.Y) : null;

    /// <summary>
    /// Fills the list with the corners of the shortest way, both ends included. An end off the ground is reached by a
    /// straight last step. False, and the list is empty, when no way leads there.
    /// </summary>
    public bool FindPath(Vector3 from, Vector3 to, List<Vector3> corners)
    {
        corners.Clear();
        if (Nearest(Flat(from)) is not { } start || Nearest(Flat(to)) is not { } end || !Search(start, end, corners))
            return false;

        if (start != Flat(from))
            corners.Insert(0, from);
        if (end != Flat(to))
            corners.Add(to);
        SetHeights(corners, from.Y, to.Y);
        return true;
    }

    IDisposable Add<T>(List<T> list, T part)
    {
        list.Add(part);
        Forget();
        return Disposable.Create(() =>
        {
            list.Remove(part);
            Forget();
        });

        void Forget()
        {
            _isKnown = false;
            if (part is GroundArea)
                _areaBends.Clear();
        }
    }

    bool Search(Vector2 start, Vector2 end, List<Vector3> corners)
    {
        if (IsClear(start, end))
        {
            corners.Add(Raised(start));
            corners.Add(Raised(end));
            return true;
        }

        FindBends();
        var goal = _bends.Count;
        Array.Fill(_costs, float.PositiveInfinity);
        _open.Clear();
        for (var i = 0; i < goal; i++)
            if (IsClear(start, _bends[i]))
                Reach(i, -1, Vector2.Distance(start, _bends[i]));

        while (_open.TryDequeue(out var bend, out _))
        {
            if (bend == goal)
            {
                corners.Add(Raised(end));
                for (var i = _previous[goal]; i >= 0; i = _previous[i])
                    corners.Add(Raised(_bends[i]));
                corners.Add(Raised(start));
                corners.Reverse();
                return true;
            }
            if (IsClear(_bends[bend], end))
                Reach(goal, bend, _costs[bend] + Vector2.Distance(_bends[bend], end));
            foreach (var next in Links(bend))
                Reach(next, bend, _costs[bend] + Vector2.Distance(_bends[bend], _bends[next]));
        }
        return false;

        void Reach(int bend, int previous, float cost)
        {
            if (cost >= _costs[bend])
                return;
            _costs[bend] = cost;
            _previous[bend] = previous;
            _open.Enqueue(bend, cost + (bend == goal ? 0 : Vector2.Distance(_bends[bend], end)));
        }
    }

    /// <summary>The bends that can be reached from another in a straight line.</summary>
    int[] Links(int bend) => _links[bend] ??=
        [.. Enumerable.Range(0, _bends.Count).Where(other => other != bend && IsClear(_bends[bend], _bends[other]))];

    void FindBends()
    {
        if (_isKnown)
            return;
        _isKnown = true;
        if (_areaBends.Count == 0)
            FindAreaBends();

        _bends.Clear();
        foreach (var obstacle in _obstacles)
            foreach (var corner in obstacle.Outline.Corners)
                if (IsOpen(corner))
                    _bends.Add(corner);
        _bends.AddRange(_areaBends.Where(IsOpen));

        _links.Clear();
        _links.AddRange(new int[]?[_bends.Count]);
        _costs = new float[_bends.Count + 1];
        _previous = new int[_bends.Count + 1];
    }

    /// <summary>Corners of areas, and crossings of their edges, around which the ground reaches more than half way.</summary>
    void FindAreaBends()
    {
        foreach (var area in _areas)
        {
            var corners = area.Corners;
            for (var i = 0; i < corners.Length; i++)
            {
                AddIfBend(corners[i]);
                foreach (var other in _areas)
                    if (other != area && other.Clip(corners[i], corners[(i + 1) % corners.Length], 0, out var enter, out var leave))
                    {
                        AddIfBend(Vector2.Lerp(corners[i], corners[(i + 1) % corners.Length], enter));
                        AddIfBend(Vector2.Lerp(corners[i], corners[(i + 1) % corners.Length], leave));
                    }
            }
        }

        void AddIfBend(Vector2 point)
        {
            const int directions = 16;
            const float reach = 5 * Tolerance;
            if (_areaBends.Exists(known => Vector2.Distance(known, point) < Tolerance))
                return;
            var closed = 0;
            for (var i = 0; i < directions; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / directions);
                if (!_areas.Exists(area => area.Contains(point + new Vector2(cos, sin) * reach, Tolerance)))
                    closed++;
            }
            if (closed is > 0 and < directions / 2)
                _areaBends.Add(point);
        }
    }

    bool IsOpen(Vector2 point)
    {
        foreach (var obstacle in _obstacles)
            if (obstacle.Area.Contains(point, -Tolerance))
                return false;
        foreach (var area in _areas)
            if (area.Contains(point, Tolerance))
                return true;
        return false;
    }

    /// <summary>Whether one can walk straight from one point to another.</summary>
    bool IsClear(Vector2 from, Vector2 to)
    {
        foreach (var obstacle in _obstacles)
            if (obstacle.Area.Clip(from, to, -Tolerance, out _, out _))
                return false;

        // Each area carries the line on from where the last one ended.
        for (var reached = 0f; reached < 1;)
        {
            var furthest = reached;
            foreach (var area in _areas)
                if (area.Clip(from, to, Tolerance, out var enter, out var leave) && enter <= reached && leave > furthest)
                    furthest = leave;
            if (furthest <= reached)
                return false;
            reached = furthest;
        }
        return true;
    }

    Vector2? Nearest(Vector2 point)
    {
        if (IsOpen(point))
            return point;

        Vector2? nearest = null;
        foreach (var area in _areas)
            Try(area);
        foreach (var obstacle in _obstacles)
            Try(obstacle.Area);
        return nearest;

        void Try(GroundArea area)
        {
            for (var i = 0; i < area.Corners.Length; i++)
            {
                var candidate = area.NearestOnEdge(i, point);
                if ((nearest is not { } best || Vector2.Distance(point, candidate) < Vector2.Distance(point, best)) && IsOpen(candidate))
                    nearest = candidate;
            }
        }
    }

    /// <summary>The way rises or falls evenly from its start to its end.</summary>
    static void SetHeights(List<Vector3> corners, float start, float end)
    {
        var length = 0f;
        for (var i = 1; i < corners.Count; i++)
            length += Vector2.Distance(Flat(corners[i - 1]), Flat(corners[i]));
        var walked = 0f;
        for (var i = 0; i < corners.Count; i++)
        {
            if (i > 0)
                walked += Vector2.Distance(Flat(corners[i - 1]), Flat(corners[i]));
            corners[i] = corners[i] with { Y = length > 0 ? float.Lerp(start, end, walked / length) : end };
        }
    }

    static Vector2 Flat(Vector3 point) => new(point.X, point.Z);

    static Vector3 Raised(Vector2 point) => new(point.X, 0, point.Y);

    /// <param name="Outline">Where people turn on their way around it.</param>
    sealed record Obstacle(GroundArea Area, GroundArea Outline);
}
