using System.Numerics;

namespace Engine;

partial class WalkableGround
{
    /// <summary>Metres that a way is longer than the straight line, at the first try.</summary>
    const float UsualDetour = 16;

    readonly List<Vector2> _areaBends = [];
    readonly List<Vector2> _allBends = [];

    /// <summary>What the running search has to look at.</summary>
    readonly List<Vector2> _bends = [];
    readonly List<Obstacle> _near = [];

    readonly PriorityQueue<int, float> _open = new();
    float[] _costs = [];
    int[] _previous = [];
    bool _isKnown;

    /// <summary>Most ways are short: what lies far from them is left out, so that they cost the same on ground of any size.</summary>
    bool Search(Vector2 start, Vector2 end, List<Vector3> corners) =>
        Search(start, end, corners, Vector2.Distance(start, end) + UsualDetour) || Search(start, end, corners, float.MaxValue);

    bool Search(Vector2 start, Vector2 end, List<Vector3> corners, float longest)
    {
        _near.Clear();
        foreach (var obstacle in _obstacles)
            if (obstacle.Area.IsNear((start + end) / 2, longest / 2))
                _near.Add(obstacle);
        if (IsClear(start, end))
        {
            corners.Add(Raised(start));
            corners.Add(Raised(end));
            return true;
        }

        FindBends();
        _bends.Clear();
        foreach (var bend in _allBends)
            if (Vector2.Distance(start, bend) + Vector2.Distance(bend, end) <= longest)
                _bends.Add(bend);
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
            for (var next = 0; next < goal; next++)
                if (_costs[bend] + Vector2.Distance(_bends[bend], _bends[next]) is var cost && cost < _costs[next] && IsClear(_bends[bend], _bends[next]))
                    Reach(next, bend, cost);
        }
        return false;

        void Reach(int bend, int previous, float cost)
        {
            if (cost >= _costs[bend] || cost > longest)
                return;
            _costs[bend] = cost;
            _previous[bend] = previous;
            _open.Enqueue(bend, cost + (bend == goal ? 0 : Vector2.Distance(_bends[bend], end)));
        }
    }

    void FindBends()
    {
        if (_isKnown)
            return;
        _isKnown = true;
        if (_areaBends.Count == 0)
            FindAreaBends();

        _allBends.Clear();
        foreach (var obstacle in _obstacles)
            foreach (var corner in obstacle.Outline.Corners)
                if (IsOpen(corner))
                    _allBends.Add(corner);
        _allBends.AddRange(_areaBends.Where(IsOpen));

        _costs = new float[_allBends.Count + 1];
        _previous = new int[_allBends.Count + 1];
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
