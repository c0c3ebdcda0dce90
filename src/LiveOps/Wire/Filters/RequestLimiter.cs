namespace LiveOps;

/// <summary>Lets one call through at a time, those last that can wait, and spaces out those that come too often.</summary>
public sealed class RequestLimiter(CommonBalanceRepository commonBalance, TimeProvider time, Random random) : ICallFilter
{
    readonly SemaphoreSlim _locker = new(1, 1), _patient = new(1, 1);
    readonly Queue<(string Method, long Start)> _history = [];

    public async Task<RemoteReply> SendAsync(RemoteCall call, Func<Task<RemoteReply>> next)
    {
        if (!call.Mode.CanWait)
            return await PassAsync(call, next);
        // Only one of these stands in line with the others.
        await _patient.WaitAsync();
        try
        {
            return await PassAsync(call, next);
        }
        finally
        {
            _patient.Release();
        }
    }

    async Task<RemoteReply> PassAsync(RemoteCall call, Func<Task<RemoteReply>> next)
    {
        await _locker.WaitAsync();
        try
        {
            call.Mode.Cancellation.ThrowIfCancellationRequested();
            var delay = GetDelay(call.Method);
            if (delay > TimeSpan.Zero)
                await Task.Delay(delay, time, call.Mode.Cancellation);
            return await next();
        }
        finally
        {
            _locker.Release();
        }
    }

    /// <summary>Counts the call. Without limits in the balance there is no delay.</summary>
    internal TimeSpan GetDelay(string method)
    {
        if (commonBalance.Data is not { FrequentRequestCount: > 0 } limits)
            return TimeSpan.Zero;

        var now = time.GetTimestamp();
        _history.Enqueue((method, now));
        while (_history.Count > limits.FrequentRequestCount)
            _history.Dequeue();

        var recent = _history.Where(call => time.GetElapsedTime(call.Start, now) < limits.FrequentRequestTime).ToList();
        if (recent.Count >= limits.FrequentRequestCount)
        {
            var frequent = Draw(limits.FrequentRequestDelay) - time.GetElapsedTime(recent[0].Start, now);
            if (frequent > TimeSpan.Zero)
                return frequent;
        }

        var previous = _history.SkipLast(1).Where(call => call.Method == method).Select(call => (long?)call.Start).LastOrDefault();
        if (previous is not { } start || time.GetElapsedTime(start, now) > limits.DupRequestDelay?.Min)
            return TimeSpan.Zero;
        return Draw(limits.DupRequestDelay) - time.GetElapsedTime(start, now);
    }

    TimeSpan Draw(Range<TimeSpan>? range) => range is null ? TimeSpan.Zero : random.Next(range);
}
