using Engine;

namespace LiveOps;

/// <summary>Sends updates one after the other with a pause between them, the newest of each key only.</summary>
public sealed class UpdateRateLimiter<TKey, TValue>(TimeProvider time, Func<TKey, TValue, CancellationToken, Task> send)
    where TKey : notnull
{
    static readonly Logger Log = new("LiveOps.UpdateRateLimiter");

    readonly OrderedDictionary<TKey, (TValue Value, TimeSpan Deadline)> _waiting = [];
    TimeSpan? _lastSent;
    TimeSpan _delay;
    Task? _run;
    CancellationTokenSource _stop = new();
    CancellationTokenSource _pause = new();

    TimeSpan Now => time.GetElapsedTime(0);

    /// <summary>Ends when all that waits is sent, or could not be.</summary>
    /// <param name="atTheLatest">After so long it goes out whatever the pause and whoever waits before it.</param>
    public Task UpdateAsync(TKey key, TValue value, TimeSpan delay, TimeSpan? atTheLatest = null)
    {
        // A newer value doesn't put off what is due.
        var deadline = _waiting.TryGetValue(key, out var older) ? older.Deadline : Now + atTheLatest ?? TimeSpan.MaxValue;
        _waiting[key] = (value, deadline);
        _delay = delay;

        // A pause that has begun is measured anew, for it may have become shorter.
        _pause.Cancel();
        if (_run is not { IsCompleted: false })
            _run = RunAsync(_stop.Token);
        return _run;
    }

    /// <summary>Goes out within this call, in place of what waits under its key.</summary>
    public Task SendNowAsync(TKey key, TValue value)
    {
        _waiting.Remove(key);
        return SendAsync(key, value, _stop.Token);
    }

    /// <summary>What waits under the key is not sent.</summary>
    public void Forget(TKey key) => _waiting.Remove(key);

    /// <summary>Forgets what waits and calls back what is on its way.</summary>
    public void Clear()
    {
        _waiting.Clear();
        _stop.Cancel();
        _pause.Cancel();
        _stop = new();
        _run = null;
    }

    async Task RunAsync(CancellationToken stop)
    {
        while (_waiting.Count > 0 && !stop.IsCancellationRequested)
        {
            var turn = _lastSent + _delay ?? Now;
            var urgent = _waiting.MinBy(item => item.Value.Deadline);
            var (key, due) = urgent.Value.Deadline <= turn ? (urgent.Key, urgent.Value.Deadline) : (_waiting.GetAt(0).Key, turn);

            // A timer may fire a hair early; less than a millisecond is no pause.
            if (due - Now is { TotalMilliseconds: >= 1 } pause)
            {
                _pause = new();
                await Task.Delay(pause, time, _pause.Token).Quietly();
                continue;
            }
            _waiting.Remove(key, out var update);
            await SendAsync(key, update.Value, stop);
        }
    }

    async Task SendAsync(TKey key, TValue value, CancellationToken stop)
    {
        _lastSent = Now;
        try
        {
            await send(key, value, stop);
        }
        catch (Exception error)
        {
            // The next one may get through.
            if (!stop.IsCancellationRequested)
                Log.Error(error, "Failed to send an update");
        }
    }
}
