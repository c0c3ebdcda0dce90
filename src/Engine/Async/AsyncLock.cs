namespace Engine;

/// <summary>
/// Lets one flow in at a time, in the order of arrival: <c>using (await gate.Enter(token))</c>. A flow that is inside must not enter again.
/// </summary>
public sealed class AsyncLock
{
    readonly List<Waiter<bool>> _waiting = [];
    bool _isTaken;

    public async Task<IDisposable> Enter(CancellationToken token = default)
    {
        token.ThrowIfCancellationRequested();
        if (_isTaken)
        {
            var waiter = new Waiter<bool>(token, waiter => _waiting.Remove(waiter));
            _waiting.Add(waiter);
            await waiter.Task;
        }
        _isTaken = true;
        return new Hold(this);
    }

    /// <summary>Hands the lock to the next waiting flow without opening it, so that no other flow slips in between.</summary>
    void Leave()
    {
        while (_waiting.Count > 0)
        {
            var next = _waiting[0];
            _waiting.RemoveAt(0);
            if (next.Finish(true))
                return;
        }
        _isTaken = false;
    }

    sealed class Hold(AsyncLock gate) : IDisposable
    {
        AsyncLock? _gate = gate;

        public void Dispose()
        {
            var gate = _gate;
            _gate = null;
            gate?.Leave();
        }
    }
}
