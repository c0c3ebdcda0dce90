using MessagePack;

namespace LiveOps;

/// <summary>The rivals of all events.</summary>
[MessagePackObject]
public sealed record EventBotSettingsContainer
{
    [Key(0)] public IReadOnlyList<IEventBotSettings?>? Bots { get; init; }
}

/// <summary>How the rivals of an event play.</summary>
[Union(0, typeof(EventBotSettings))]
public interface IEventBotSettings
{
    int IdHash { get; }
}

/// <summary>The rivals of one event: how many, how good, and when they play.</summary>
[MessagePackObject]
public sealed record EventBotSettings : IEventBotSettings
{
    [Key(0)] public string Id { get; init; }
    [Key(1)] public int IdHash { get; init; }
    [Key(2)] public bool IsEnabled { get; init; }
    [Key(3)] public string EventSettingsId { get; init; }
    [Key(4)] public int PerBucketCount { get; init; }
    [Key(5)] public Range<int>? TargetPlace { get; init; }
    [Key(6)] public Range<TimeSpan>? StartDelay { get; init; }
    [Key(7)] public Range<double>? StartScore { get; init; }
    [Key(8)] public Range<double>? ScoreDelta { get; init; }

    /// <summary>By how much a score grows with each update, besides what is added to it: money makes money.</summary>
    [Key(9)] public Range<double>? AggressionPercent { get; init; }

    [Key(10)] public Range<double>? RandomMultiplier { get; init; }
    [Key(11)] public int ScoreStep { get; init; }
    [Key(12)] public Range<TimeSpan>? ShortUpdateCooldown { get; init; }
    [Key(13)] public Range<int>? SessionUpdateCount { get; init; }
    [Key(14)] public Range<TimeSpan>? SessionDuration { get; init; }
    [Key(15)] public Range<TimeSpan>? SessionCooldown { get; init; }
    [Key(16)] public EventBotBehaviour Behaviour { get; init; }
}

/// <summary>Whether a rival fights for a place or keeps the player company.</summary>
public enum EventBotBehaviour : byte
{
    Ranked, Companion,
}
