namespace LiveOps;

/// <summary>The limits and waits now in force.</summary>
public sealed class CommonBalanceRepository
{
    /// <summary>No balance holds up the client for good.</summary>
    static readonly TimeSpan LongestPause = TimeSpan.FromSeconds(15), LongestWait = TimeSpan.FromMinutes(30);

    public CommonBalance? Data
    {
        get;
        internal set => field = value is null ? null : value with
        {
            DupRequestDelay = Limit(value.DupRequestDelay, LongestPause),
            FrequentRequestDelay = Limit(value.FrequentRequestDelay, LongestPause),
            MinUserProfileSaveDelay = Limit(value.MinUserProfileSaveDelay, LongestWait),
            UserReloadDelay = Limit(value.UserReloadDelay, LongestWait),
            UserReloadDelayRandom = Limit(value.UserReloadDelayRandom, LongestWait),
        };
    }

    static Range<TimeSpan>? Limit(Range<TimeSpan>? waits, TimeSpan longest) =>
        waits is null ? null : new(Limit(waits.Min, longest), Limit(waits.Max, longest));

    static TimeSpan Limit(TimeSpan wait, TimeSpan longest) => wait < TimeSpan.Zero ? TimeSpan.Zero : wait < longest ? wait : longest;
}
