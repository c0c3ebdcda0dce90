using Engine;

namespace LiveOps;

/// <summary>
/// Brings the events of the game to the backend: in batches that wait on the disk until it has them, and on a way of their own,
/// so that they hold up nothing that the player waits for. Without events it neither writes nor calls.
/// </summary>
public sealed class AnalyticsClient(BackendAddress address, Func<LiveOpsSettings> settings, DeviceInfo device, EventBatchCache cache, TimeProvider time)
{
    static readonly Logger Log = Logger.For<AnalyticsClient>();
    static readonly TimeSpan Interval = TimeSpan.FromSeconds(30);

    const int MaxWaiting = 5000;

    /// <summary>In intervals. The pause after a failure doubles up to this.</summary>
    const int MaxPause = 20;

    readonly List<AnalyticsEvent> _waiting = [];

    /// <summary>An earlier run may have left some.</summary>
    bool _hasUnsent = true;

    public void Track(string name, IEnumerable<KeyValuePair<string, object?>> parameters)
    {
        if (_waiting.Count < MaxWaiting)
            _waiting.Add(AnalyticsEvent.Clean(time.GetUtcNow().UtcDateTime, name, parameters));
    }

    /// <summary>Puts all waiting events on the disk before it returns, because the player is leaving.</summary>
    public void Flush()
    {
        if (_waiting.Count > 0)
            cache.Add(TakeBatches());
    }

    public async Task RunAsync(CancellationToken cancellation)
    {
        for (int pause = 0, rest = 0; ; rest--)
        {
            await Task.Delay(Interval, time, cancellation);
            if (TakeBatches() is { Count: > 0 } batches)
                await Background.Run(() => cache.Add(batches));
            if (_hasUnsent && rest <= 0)
                rest = pause = await TrySendAsync(cancellation) ? 0 : Math.Clamp(2 * pause, 2, MaxPause);
        }
    }

    List<EventBatchDto> TakeBatches()
    {
        List<EventBatchDto> batches =
        [
            .. _waiting.Chunk(EventBatchDto.MaxEvents).Select(events => new EventBatchDto
            {
                BatchId = Guid.CreateVersion7(events[0].Time), UserId = settings().UserId, AppVersion = device.BuildVersion,
                OperatingSystem = device.OperatingSystem, CountryCode = device.CountryCode, Events = events,
            }),
        ];
        _waiting.Clear();
        _hasUnsent |= batches.Count > 0;
        return batches;
    }

    /// <summary>All that is on the disk, the oldest first.</summary>
    async Task<bool> TrySendAsync(CancellationToken cancellation)
    {
        var keys = settings();
        _hasUnsent = false;
        using var provider = await Background.Run(() => RuntimeServiceProvider.Create(address, keys, time));
        while (await Background.Run(cache.GetOldest) is { } batch)
        {
            var response = await provider.CallAsync<EventBatchDto, ResponseDto>("IEventService/ApplyBatchAsync", batch, new(Cancellation: cancellation));

            // What the backend refuses now, it would refuse for ever.
            if (response is { HasErrors: true })
                Log.Warning($"The backend refuses {batch.Events.Count} events");
            if (response is not null && await Background.Run(() => cache.Remove(batch)))
                continue;
            _hasUnsent = true;
            return false;
        }
        return true;
    }
}
