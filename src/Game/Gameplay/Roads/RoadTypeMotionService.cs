namespace Game;

/// <summary>Keeps all paths of the level informed about which roads are open.</summary>
public sealed class RoadTypeMotionService(ICurrentLevel level) : IDisposable
{
    readonly OpenRoads _open = new();
    IReadOnlyList<LevelRoad> _roads = [];

    public void OnAwake()
    {
        _roads = level.Level.Roads;
        foreach (var road in _roads)
        {
            road.StateChanged += OnRoadStateChanged;
            if (road.Active)
                OnRoadStateChanged(road);
        }
        foreach (var path in level.Level.Paths)
            path.OnAwake(_open);
    }

    public void Dispose()
    {
        foreach (var road in _roads)
            road.StateChanged -= OnRoadStateChanged;
    }

    void OnRoadStateChanged(LevelRoad road) => _open.Count(road.RoadId, road.Active);
}
