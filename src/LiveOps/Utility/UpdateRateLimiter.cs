using Engine;

namespace LiveOps;

/// <summary>Sends updates one after the other with a pause between them, the newest of each key only.</summary>
public sealed class UpdateRateLimiter<TKey, TValue>(TimeProvider time, Func<TKey, TValue, CancellationToken, Task> send)
    where TKey : notnull
{
    static readonly Logger Log = new("UpdateRateLimiter");

    readonly OrderedDictionary<TKey, TValue> _waiting = [];
    long? _lastSent;
    TimeSpan _delay;
    Task? _run;
    CancellationTokenSource _stop = new();
    CancellationTokenSource _pause = new();

    public TimeSpan GetRemainingDelay(TimeSpan delay)
    {
        // A timer may fire a hair early; less than a millisecond is no pause.
        var remaining = _lastSent is { } sent ? delay - time.GetElapsedTime(sent) : TimeSpan.Zero;
        return remaining.TotalMilliseconds < 1 ? TimeSpan.Zero : remaining;
    }

    /// <summary>Ends when all that waits is sent, or could not be.</summary>
    public Task UpdateAsync(TKey key, TValue value, TimeSpan delay)
    {
        _waiting[key] = value;
        _delay = delay;

        // A pause that has begun is measured anew, for it may have become shorter.
        _pause.Cancel();
        if (_run is not { IsCompleted: false }) _run = RunAsync(_stop.Token);
        return _run;
    }

    /// <summary>Goes out within this call, in place of what waits under its key.</summary>
    public Task SendNowAsync(TKey key, TValue value)
    {
        _waiting.Remove(key);
        return SendAsync(key, value, _stop.Token);
    }

    /// <summary>Forgets what waits and calls back what is on its way.</summary>
    public void Clear()
    {
        _waiting.Clear();
        _stop.Cancel();
        _stop = new();
        _run = null;
    }

    async Task RunAsync(CancellationToken stop)
    {
        while (_waiting.Count > 0 && !stop.IsCancellationRequested)
        {
            if (GetRemainingDelay(_delay) is var remaining && remaining > TimeSpan.Zero)
            {
                _pause = CancellationTokenSource.CreateLinkedTokenSource(stop);
                await Task.Delay(remaining, time, _pause.Token).Quietly();
                continue;
            }
            var (key, value) = _waiting.GetAt(0);
            _waiting.RemoveAt(0);
            await SendAsync(key, value, stop);
        }
    }

    async Task SendAsync(TKey key, TValue value, CancellationToken stop)
    {
        _lastSent = time.GetTimestamp();
        try
        {
            await send(key, value, stop);
        }
        catch (Exception error)
        {
            // The next one may get through.
            if (!stop.IsCancellationRequested) Log.Error(error, "Failed to send an update");
        }
    }
}
