using MessagePack;

namespace LiveOps;

/// <summary>An event for the first days of a player.</summary>
[Union(0, typeof(NewbieEventSettings))]
public interface INewbieEventSettings : IEventSettings
{
    int LoginDay { get; }
    TimeSpan Duration { get; }
}

/// <summary>An event that starts on a login day of a new player.</summary>
[MessagePackObject]
public sealed record NewbieEventSettings : INewbieEventSettings
{
    [Key(0)] public string Id { get; init; }
    [Key(1)] public int IdHash { get; init; }
    [Key(2)] public bool IsEnabled { get; init; }
    [Key(3)] public sbyte Priority { get; init; }
    [Key(4)] public int GroupIdHash { get; init; }
    [Key(5)] public IReadOnlyList<FilterGroup>? OrFilters { get; init; }
    [Key(6)] public string ExternalId { get; init; }
    [Key(7)] public IReadOnlyList<string>? BalanceKeys { get; init; }
    [Key(8)] public IReadOnlyList<EventScheduleItem>? ScheduleItems { get; init; }
    [Key(9)] public bool HasLeaderboard { get; init; }
    [Key(10)] public int BucketSize { get; init; }
    [Key(11)] public IReadOnlyDictionary<int, Range<int>>? BucketSegments { get; init; }
    [Key(12)] public TimeSpan TotalFillDuration { get; init; }
    [Key(13)] public TimeSpan MainFillDuration { get; init; }
    [Key(14)] public TimeSpan StopJoinDuration { get; init; }
    [Key(15)] public TimeSpan AnnounceDuration { get; init; }
    [Key(16)] public TimeSpan Cooldown { get; init; }
    [Key(17)] public IReadOnlyList<FilterGroup>? JoinFilters { get; init; }
    [Key(18)] public TimeSpan Duration { get; init; }
    [Key(19)] public int LoginDay { get; init; }

    [IgnoreMember] public bool HasSchedule => false;
    [IgnoreMember] public EventBehaviour Behaviour => EventBehaviour.Newbie;
}
