namespace Engine;

/// <summary>One wait of one flow. The flow goes on inside the call that ends it.</summary>
sealed class Waiter<T>
{
    readonly TaskCompletionSource<T> _source = new();
    readonly CancellationTokenRegistration _cancellation;

    /// <param name="left">Called when the token ends the wait.</param>
    public Waiter(CancellationToken token, Action<Waiter<T>> left)
    {
        if (token.IsCancellationRequested)
            _source.SetCanceled(token);
        else if (token.CanBeCanceled)
            _cancellation = token.Register(() =>
            {
                left(this);
                _source.TrySetCanceled(token);
            });
    }

    public Task<T> Task => _source.Task;

    /// <summary>False if the wait had ended already.</summary>
    public bool Finish(T value)
    {
        _cancellation.Unregister();
        return _source.TrySetResult(value);
    }

    public void Fail(Exception exception)
    {
        _cancellation.Unregister();
        _source.TrySetException(exception);
    }

    public void Cancel()
    {
        _cancellation.Unregister();
        _source.TrySetCanceled();
    }
}
