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
