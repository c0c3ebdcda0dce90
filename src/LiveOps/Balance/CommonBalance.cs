using MessagePack;

namespace LiveOps;

/// <summary>The limits and waits of the live-ops client itself.</summary>
[MessagePackObject]
public sealed record CommonBalance
{
    [Key(0)] public string? NickRegex { get; init; }
    [Key(1)] public Range<int>? NickLength { get; init; }
    [Key(2)] public RemoteLogSettings? RemoteLog { get; init; }
    [Key(3)] public TimeSpan UserReloadDelay { get; init; }
    [Key(4)] public Range<TimeSpan>? UserReloadDelayRandom { get; init; }
    [Key(5)] public Range<TimeSpan>? DupRequestDelay { get; init; }
    [Key(6)] public Range<TimeSpan>? FrequentRequestDelay { get; init; }
    [Key(7)] public TimeSpan FrequentRequestTime { get; init; }
    [Key(8)] public int FrequentRequestCount { get; init; }
    [Key(9)] public TimeSpan SocialLoginTimeout { get; init; }
    [Key(10)] public TimeSpan MinUserProfileSaveDelay { get; init; }
}

/// <summary>Which errors a remote log would take.</summary>
[MessagePackObject]
public sealed record RemoteLogSettings
{
    [Key(0)] public IReadOnlyList<IReadOnlyList<string>>? ErrorFilters { get; init; }
}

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
