namespace Game;

/// <summary>Logic that reacts to infos: it is told of those that are there when it wakes, and of all that come and go.</summary>
public abstract class BaseSystem(Infos infos, Linker level) : IDisposable
{
    readonly List<Action> _starts = [];
    readonly List<Action> _ends = [];

    protected Infos Infos => infos;
    protected Linker Lifetime => level;

    /// <summary>Wakes with the level, after all systems exist.</summary>
    public void OnAwake()
    {
        OnSystemEnable();
        foreach (var start in _starts)
            start();
    }

    public void Dispose()
    {
        foreach (var end in _ends)
            end();
        _ends.Clear();
    }

    protected virtual void OnSystemEnable() { }

    /// <summary>Called in the constructor, for each type of info that the system cares for.</summary>
    protected void Follow<T>(Action<T> registered, Action<T>? removed = null) where T : BaseInfo<T> => _starts.Add(() =>
    {
        var list = infos.Of<T>();
        list.Added.Add(registered);
        _ends.Add(() => list.Added.Remove(registered));
        if (removed is not null)
        {
            list.Removed.Add(removed);
            _ends.Add(() => list.Removed.Remove(removed));
        }
        // Last, so that what comes and goes meanwhile is heard of too.
        foreach (var info in list.Items.ToArray())
            Infos.Guard(registered, info);
    });
}
