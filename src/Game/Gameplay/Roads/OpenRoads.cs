namespace Game;

/// <summary>The roads of a level that can be driven on now. An id stays open as long as one road with it is.</summary>
public sealed class OpenRoads
{
    readonly Dictionary<string, int> _counts = [];

    public bool Contains(string id) => _counts.GetValueOrDefault(id) > 0;

    public void Count(string id, bool opened) => _counts[id] = _counts.GetValueOrDefault(id) + (opened ? 1 : -1);
}
