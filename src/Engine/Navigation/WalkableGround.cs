using System.Numerics;
using R3;

namespace Engine;

/// <summary>
/// Where people can walk, made of overlapping or touching areas less the obstacles on them, and the shortest ways over
/// it. A way only ever bends at inner corners of the ground, so those are found once and searched.
/// </summary>
public sealed partial class WalkableGround
{
    /// <summary>Gaps up to this width between areas are closed, and lines may run along an edge.</summary>
    const float Tolerance = .01f;

    /// <summary>How far outside an obstacle's edge people turn.</summary>
    const float Clearance = .02f;

    readonly float _radius;
    readonly List<GroundArea> _areas = [];
    readonly List<Obstacle> _obstacles = [];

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
        foreach (var obstacle in _near)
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
