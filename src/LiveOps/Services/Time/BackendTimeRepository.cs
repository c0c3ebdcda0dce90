namespace LiveOps;

/// <summary>The time of the backend, by which events and offers run, whatever the clock of the machine says.</summary>
public sealed class BackendTimeRepository(TimeProvider time) : ICallFilter
{
    /// <summary>The time in an answer that took longer isn't used: the answer may have waited while the game was minimised or the machine slept.</summary>
    static readonly TimeSpan LongestCall = TimeSpan.FromSeconds(10);

    /// <summary>A machine's clock may be decades off when its battery is empty. Anything larger is an error, and would break all reckoning.</summary>
    static readonly TimeSpan LargestOffset = TimeSpan.FromDays(100 * 365);

    /// <summary>A backend within the game is as wrong as the machine's clock. Some hours do no harm.</summary>
    static readonly TimeSpan SmallError = TimeSpan.FromDays(1);

    public DateTime UtcNow => time.GetUtcNow().UtcDateTime + Offset;

    /// <summary>How far the backend is ahead of the machine.</summary>
    public TimeSpan Offset { get; private set; }

    /// <summary>When the backend answered last, by its own clock.</summary>
    public DateTime LastServerUtcStamp { get; private set; }

    /// <summary>Whether something has happened on a day that is yet to come.</summary>
    internal bool IsAhead(DateTime moment) => moment - UtcNow > SmallError;

    /// <summary>Whether a wait has begun and goes on. One that is yet to begin belongs to an event that is on, or comes from a clock that was ahead.</summary>
    internal bool IsWaiting(DateTime end, TimeSpan longest) => end > UtcNow && end - UtcNow - longest <= SmallError;

    public async Task<RemoteReply> SendAsync(RemoteCall call, Func<Task<RemoteReply>> next)
    {
        var sent = time.GetUtcNow();
        var reply = await next();
        var now = time.GetUtcNow();
        if (reply.Value is ResponseDto response && (now - sent).Duration() <= LongestCall
            && response.Timestamp - now.UtcDateTime is var offset && offset.Duration() <= LargestOffset)
            (LastServerUtcStamp, Offset) = (response.Timestamp, offset);
        return reply;
    }
}
