namespace LiveOps;

/// <summary>The time of the backend, by which events and offers run, whatever the clock of the machine says.</summary>
public sealed class BackendTimeRepository(TimeProvider time) : ICallFilter
{
    /// <summary>An answer that took longer lay while the game was minimised or the machine slept; nobody knows since when.</summary>
    static readonly TimeSpan LongestCall = TimeSpan.FromSeconds(10);

    public DateTime UtcNow => time.GetUtcNow().UtcDateTime + Offset;

    /// <summary>How far the backend is ahead of the machine.</summary>
    public TimeSpan Offset { get; private set; }

    /// <summary>When the backend answered last, by its own clock.</summary>
    public DateTime LastServerUtcStamp { get; private set; }

    public async Task<RemoteReply> SendAsync(RemoteCall call, Func<Task<RemoteReply>> next)
    {
        var sent = time.GetUtcNow();
        var reply = await next();
        var now = time.GetUtcNow();
        if (reply.Value is ResponseDto response && (now - sent).Duration() <= LongestCall)
            (LastServerUtcStamp, Offset) = (response.Timestamp, response.Timestamp - now.UtcDateTime);
        return reply;
    }
}
