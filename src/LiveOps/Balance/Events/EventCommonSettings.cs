using MessagePack;

namespace LiveOps;

/// <summary>Waits and spans that all events share.</summary>
[MessagePackObject]
public sealed record EventCommonSettings
{
    [Key(0)] public TimeSpan RewardProcessingTime { get; init; }
    [Key(1)] public TimeSpan LeaderboardCacheExpiration { get; init; }
    [Key(2)] public TimeSpan MinScoreUpdateDelay { get; init; }
    [Key(3)] public TimeSpan EventProfileCacheExpiration { get; init; }

    /// <summary>For so long after the start, joining waits a random while, lest all come at once.</summary>
    [Key(4)] public TimeSpan StartJoinDelay { get; init; }

    [Key(5)] public Range<TimeSpan>? StartJoinDelayRange { get; init; }
}
