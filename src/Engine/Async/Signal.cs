namespace Engine;

/// <summary>
/// The next time something happens. Whoever waits when it fires goes on inside that call, in the order of waiting;
/// with nobody waiting, it is forgotten.
/// </summary>
public sealed class Signal<T>
{
    static readonly Logger Log = new("Signal");

    List<TaskCompletionSource<T>> _waiting = [];

    public Task<T> Wait(CancellationToken token = default)
    {
        // A source of its own for each waiter: only the first waiter of a shared task goes on within the call.
        var source = new TaskCompletionSource<T>();
        _waiting.Add(source);
        return source.Task.WaitAsync(token);
    }

    public void Fire(T value) => Release(source => source.TrySetResult(value));

    /// <summary>Ends the wait of all who wait now. The signal can go on being used.</summary>
    public void Cancel() => Release(static source => source.TrySetCanceled());

    void Release(Action<TaskCompletionSource<T>> end)
    {
        if (_waiting.Count == 0)
            return;
        var waiting = _waiting;
        _waiting = [];
        foreach (var source in waiting)
            try
            {
                end(source);
            }
            catch (Exception exception)
            {
                Log.Error(exception);
            }
    }
}

/// <inheritdoc cref="Signal{T}"/>
public sealed class Signal
{
    readonly Signal<bool> _signal = new();

    public Task Wait(CancellationToken token = default) => _signal.Wait(token);
    public void Fire() => _signal.Fire(true);
    public void Cancel() => _signal.Cancel();
}
