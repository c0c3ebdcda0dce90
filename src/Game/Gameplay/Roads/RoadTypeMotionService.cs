namespace Game;

/// <summary>Keeps all paths of the level informed about which roads are open.</summary>
public sealed class RoadTypeMotionService(ICurrentLevel level) : IDisposable
{
    readonly OpenRoads _open = new();
    Level? _level;

    public void OnAwake()
    {
        _level = level.Level;
        foreach (var road in _level.Roads)
        {
            road.StateChanged += OnRoadStateChanged;
            if (road.Active)
                OnRoadStateChanged(road);
        }
        foreach (var path in _level.Paths)
            path.OnAwake(_open);
    }

    public void Dispose()
    {
        foreach (var road in _level?.Roads ?? [])
            road.StateChanged -= OnRoadStateChanged;
    }

    void OnRoadStateChanged(LevelRoad road) => _open.Count(road.RoadId, road.Active);
}
