namespace Game;

/// <summary>A way that cars drive, and where it runs over which road. Off the roads that are open, cars slow down and raise dust.</summary>
public sealed class LevelPath(BezierPath path)
{
    /// <summary>Metres between the points at which the ground below a path is looked at.</summary>
    const float Step = .1f;

    OpenRoads? _open;

    public BezierPath Path => path;
    public bool AllowDust { get; init; } = true;

    /// <summary>The stretches over each road.</summary>
    public IReadOnlyList<(string RoadId, RoadPathInfo[] Stretches)> Coverage { get; private set; } = [];

    public void OnAwake(OpenRoads open) => _open = open;

    /// <summary>Whether the path runs over an open road at a distance from its start.</summary>
    public bool IsPointCovered(float distance)
    {
        if (_open is null)
            return false;
        for (var i = 0; i < Coverage.Count; i++)
        {
            var (id, stretches) = Coverage[i];
            if (!_open.Contains(id))
                continue;
            foreach (var stretch in stretches)
                if (stretch.Contains(distance))
                    return true;
        }
        return false;
    }

    /// <summary>Notes which roads lie below the path.</summary>
    public void Measure(IReadOnlyList<LevelRoad> roads)
    {
        var count = (int)MathF.Ceiling(path.Length / Step) + 1;
        Coverage = [.. roads.GroupBy(road => road.RoadId).Select(group => (group.Key, Stretches: Stretches(group, count))).Where(road => road.Stretches.Length > 0)];
    }

    RoadPathInfo[] Stretches(IEnumerable<LevelRoad> roads, int count)
    {
        var stretches = new List<RoadPathInfo>();
        var start = -1;
        for (var i = 0; i <= count; i++)
        {
            var covered = i < count && roads.Any(road => road.Covers(path.PointAt(i * Step)));
            if (covered && start < 0)
                start = i;
            if (covered || start < 0)
                continue;
            // What is covered to the last point goes on past the end. Where two roads meet, no gap is left between them.
            stretches.Add(new(start * Step, i == count ? float.PositiveInfinity : i * Step));
            start = -1;
        }
        return [.. stretches];
    }
}
