using R3;

namespace Game;

/// <summary>
/// Data on a thing of the level: a car, a building, a worker. Systems hear of it while it is enabled. A variant derived from
/// an info counts as one of its base's type.
/// </summary>
public abstract class BaseInfo<T> : Component where T : BaseInfo<T>
{
    Infos _infos;

    /// <summary>Emptied whenever the info is disabled.</summary>
    public CompositeDisposable LifetimeDisposables { get; } = new();

    /// <summary>Lasts as long as the level.</summary>
    protected Linker Lifetime { get; private set; }

    public void Construct(Infos infos, Linker level) => (_infos, Lifetime) = (infos, level);

    /// <summary>False for one that only looks like its kind and that no system shall hear of.</summary>
    protected virtual bool IsKnown => true;

    /// <summary>Called whenever the info is enabled, before systems hear of it.</summary>
    protected virtual void OnInfoEnable() { }

    protected sealed override void OnEnable()
    {
        OnInfoEnable();
        if (IsKnown)
            _infos.Add((T)this);
    }

    protected sealed override void OnDisable()
    {
        LifetimeDisposables.Clear();
        _infos.Remove((T)this);
    }
}
