using System.Numerics;

namespace Engine;

partial class WalkableGround
{
    readonly List<Vector2> _areaBends = [];
    readonly List<Vector2> _bends = [];
    readonly List<int[]?> _links = [];
    readonly PriorityQueue<int, float> _open = new();
    float[] _costs = [];
    int[] _previous = [];
    bool _isKnown;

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
}
