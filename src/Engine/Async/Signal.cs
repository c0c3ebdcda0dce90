namespace Engine;

/// <summary>
/// The next time something happens. Whoever waits when it fires goes on inside that call, in the order of waiting;
/// with nobody waiting, it is forgotten.
/// </summary>
public sealed class Signal<T>
{
    List<Waiter<T>> _waiting = [];

    public Task<T> Wait(CancellationToken token = default)
    {
        // A source of its own for each waiter: only the first waiter of a shared task goes on within the call.
        var waiter = new Waiter<T>(token, waiter => _waiting.Remove(waiter));
        if (!waiter.Task.IsCompleted)
            _waiting.Add(waiter);
        return waiter.Task;
    }

    public void Fire(T value)
    {
        foreach (var waiter in Release())
            waiter.Finish(value);
    }

    /// <summary>Ends the wait of all who wait now. The signal can go on being used.</summary>
    public void Cancel()
    {
        foreach (var waiter in Release())
            waiter.Cancel();
    }

    /// <summary>Takes out all who wait now, before they are told: whoever then waits again waits for the next time.</summary>
    List<Waiter<T>> Release()
    {
        var waiting = _waiting;
        if (waiting.Count > 0)
            _waiting = [];
        return waiting;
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
