namespace Engine;

/// <summary>An asset that is being loaded or held. It stays in memory until all who asked for it have released it.</summary>
public sealed class AssetHandle<T> where T : class
{
    readonly Action _forget;
    int _users = 1;
    long _loaded;
    long _total;

    internal AssetHandle(string address, Action forget) => (Address, _forget) = (address, forget);

    public string Address { get; }

    /// <summary>Until the last release.</summary>
    public bool IsValid => _users > 0;

    public bool IsDone { get; private set; }
    public bool IsSuccess => Result is not null;
    public T? Result { get; private set; }
    public Exception? Error { get; internal set; }

    /// <summary>The size of the file; 0 until it is known, and for what code provides.</summary>
    public long Bytes => Interlocked.Read(ref _total);

    /// <summary>From 0 to 1.</summary>
    public float Progress => IsDone ? 1 : Bytes == 0 ? 0 : (float)Interlocked.Read(ref _loaded) / Bytes;

    /// <summary>Never fails: it ends with the result, or with null.</summary>
    public Task<T?> Completion { get; internal set; }

    public void Release()
    {
        if (_users == 0 || --_users > 0)
            return;
        Result = null;
        _forget();
    }

    internal AssetHandle<T> Retain()
    {
        _users++;
        return this;
    }

    internal void SetProgress(long loaded, long total)
    {
        Interlocked.Exchange(ref _loaded, loaded);
        Interlocked.Exchange(ref _total, total);
    }

    internal void Finish(T? result)
    {
        IsDone = true;
        Result = IsValid ? result : null;
    }
}
