namespace Engine;

/// <summary>Waiters whose conditions are looked at once a frame, in the order of waiting.</summary>
sealed class WaitQueue
{
    readonly PassList<Waiter> _waiters = new();

    public Task Add(Func<bool> isOver, CancellationToken token)
    {
        if (token.IsCancellationRequested)
            return Task.FromCanceled(token);
        var waiter = new Waiter(_waiters, isOver);
        _waiters.Add(waiter);
        waiter.CancelWith(token);
        return waiter.Task;
    }

    public void Check() => _waiters.Run(static waiter => waiter.Check());
    public void CancelAll() => _waiters.Run(static waiter => waiter.Cancel(default));

    sealed class Waiter(PassList<Waiter> list, Func<bool> isOver)
    {
        readonly TaskCompletionSource _source = new();
        CancellationTokenRegistration _cancellation;

        public Task Task => _source.Task;

        public void CancelWith(CancellationToken token) =>
            _cancellation = token.Register(static (waiter, token) => ((Waiter)waiter!).Cancel(token), this);

        public void Check()
        {
            try
            {
                if (!isOver())
                    return;
            }
            catch (Exception exception)
            {
                Leave();
                _source.TrySetException(exception);
                return;
            }
            Leave();
            _source.TrySetResult();
        }

        public void Cancel(CancellationToken token)
        {
            Leave();
            _source.TrySetCanceled(token);
        }

        void Leave()
        {
            list.Remove(this);
            _cancellation.Unregister();
        }
    }
}
