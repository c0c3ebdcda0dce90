namespace Engine;

/// <summary>The main component of an object that is used again and again through <see cref="MPool"/>.</summary>
public abstract class PooledBehaviour : Component
{
    /// <summary>Timeouts up to this many seconds mean that nothing returns by itself.</summary>
    const float LeastTimeout = .01f;

    IReadOnlyDictionary<string, object>? _spawnData, _preparationData;
    bool _isPrepared;
    double _returnsAt;
    Linker? _use;

    public event Action<PooledBehaviour>? Spawned;
    public event Action<PooledBehaviour>? Returned;

    /// <summary>Called at the next spawn only.</summary>
    public Action? InstanceSpawned { get; set; }

    /// <summary>Called at the next return only.</summary>
    public Action? InstanceReturned { get; set; }

    public PooledBehaviourLifeScope Scope { get; init; }

    /// <summary>Seconds of the game's time after which the object returns by itself; 0 for never.</summary>
    public float FreeTimeout
    {
        get;
        set
        {
            field = value;
            if (Node is { IsActive: true })
                StartTimeout();
        }
    }

    /// <summary>Whether the timeout starts with every spawn.</summary>
    public bool FreeAfterTime { get; set; } = true;

    /// <summary>Whether this is the object's first use.</summary>
    public bool IsNew { get; internal set; }

    /// <summary>Ends when the object returns: for the flows and subscriptions of one use.</summary>
    public Linker Use => _use ??= new();

    internal MPool? Pool { get; set; }
    internal MPool.Shelf? Shelf { get; set; }
    internal OriginalLook? Look { get; set; }

    /// <summary>Gives an object that was made in advance its data, once.</summary>
    public void Prepare(IReadOnlyDictionary<string, object>? data)
    {
        if (_isPrepared)
            return;
        _preparationData = data;
        OnPreparePool();
        _isPrepared = true;
    }

    protected virtual void OnPreparePool() { }

    protected internal virtual void OnSpawnFromPool() => ReturnPool();

    /// <summary>False refuses to return.</summary>
    protected internal virtual bool BeforeReturnToPool() => true;

    protected internal virtual void OnReturnToPool()
    {
        var call = InstanceReturned;
        InstanceReturned = null;
        call?.Invoke();
        Returned?.Invoke(this);
    }

    /// <summary>Starts the timeout and tells of the spawn; overrides of <see cref="OnSpawnFromPool"/> say when.</summary>
    protected void ReturnPool()
    {
        if (FreeAfterTime)
            StartTimeout();
        var call = InstanceSpawned;
        InstanceSpawned = null;
        call?.Invoke();
        Spawned?.Invoke(this);
    }

    public bool TryFree() => Pool?.TryFree(this) ?? false;

    public void SetData(IReadOnlyDictionary<string, object>? data) => _spawnData = data;
    public void ClearData() => _spawnData = null;

    /// <summary>A value that the spawn passed along.</summary>
    public T GetDataValue<T>(string key, T fallback, IReadOnlyDictionary<string, object>? forcedData = null) =>
        Read(forcedData ?? _spawnData, key, fallback);

    public T GetPrepareDataValue<T>(string key, T fallback) => Read(_preparationData, key, fallback);

    internal void EndUse()
    {
        Pool?.Watch(this, hasTimeout: false);
        _use?.Dispose();
        (_use, Spawned, Returned, InstanceSpawned) = (null, null, null, null);
        IsNew = false;
        ClearData();
    }

    internal void CheckTimeout()
    {
        if (Clock.Time >= _returnsAt)
            TryFree();
    }

    void StartTimeout()
    {
        _returnsAt = Clock.Time + FreeTimeout - 1e-6;
        Pool?.Watch(this, FreeTimeout > LeastTimeout);
    }

    static T Read<T>(IReadOnlyDictionary<string, object>? data, string key, T fallback) =>
        data is not null && data.TryGetValue(key, out var value) && value is T found ? found : fallback;
}
