using Engine;

namespace LiveOps;

/// <summary>Tells whether the backend can be reached. Nobody else is asked, and any answer will do.</summary>
public sealed class ConnectionChecker(BackendAddress address, TimeProvider time)
{
    static readonly Logger Log = Logger.For<ConnectionChecker>();

    /// <summary>As long as calls have: a new connection to a distant backend alone can take more than a second.</summary>
    static readonly TimeSpan RequestTimeout = new BackendConnectionSettings().RequestTimeout;

    static readonly TimeSpan AvailabilityExpiration = TimeSpan.FromMinutes(5);

    /// <summary>So soon after a probe, the answer comes from memory.</summary>
    static readonly TimeSpan MinUpdateDelay = TimeSpan.FromSeconds(5);

    readonly AsyncLock _locker = new();
    long? _lastProbe, _lastAvailable;

    /// <summary>How long ago the backend answered; null when that is too long to count.</summary>
    public TimeSpan? LastAvailableTime => Since(_lastAvailable) is var ago && ago < AvailabilityExpiration ? ago : null;

    public async Task<bool> IsAvailableAsync(CancellationToken cancellation = default)
    {
        using var turn = await _locker.Enter(cancellation);
        if (Since(_lastProbe) < MinUpdateDelay)
            return _lastAvailable == _lastProbe;
        var isAvailable = await Background.Run(() => ProbeAsync(cancellation));
        _lastProbe = time.GetTimestamp();
        if (isAvailable)
            _lastAvailable = _lastProbe;
        return isAvailable;
    }

    /// <summary>Checks again and again, until it is cancelled.</summary>
    public async Task StartCheckConnectionAsync(TimeSpan delay, Action? onAvailable, Action? onFailed, CancellationToken cancellation)
    {
        while (true)
        {
            (await IsAvailableAsync(cancellation) ? onAvailable : onFailed).RaiseSafely();
            await Task.Delay(delay > MinUpdateDelay ? delay : MinUpdateDelay, time, cancellation);
        }
    }

    TimeSpan? Since(long? moment) => moment is { } start ? time.GetElapsedTime(start) : null;

    async Task<bool> ProbeAsync(CancellationToken cancellation)
    {
        using var client = new HttpClient(address.CreateTransport()) { Timeout = address.Patience ?? RequestTimeout };
        using var request = new HttpRequestMessage(HttpMethod.Head, address.Uri) { Version = new(2, 0), VersionPolicy = HttpVersionPolicy.RequestVersionExact };
        try
        {
            using var response = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, cancellation);
            return true;
        }
        catch (Exception error) when (!cancellation.IsCancellationRequested)
        {
            Log.Warning($"No answer from {address.Uri}: {error.Message}");
            return false;
        }
    }
}
