using MessagePack;

namespace LiveOps;

/// <summary>A live event of the balance: for whom it is, and when it runs.</summary>
[Union(0, typeof(EventSettings))]
[Union(1, typeof(NewbieEventSettings))]
public interface IEventSettings : IFilterContainer
{
    /// <summary>Who may join; nothing here means everybody.</summary>
    IReadOnlyList<FilterGroup>? JoinFilters { get; }

    /// <summary>The kind of event as the game knows it.</summary>
    string ExternalId { get; }

    IReadOnlyList<EventScheduleItem>? ScheduleItems { get; }

    /// <summary>The documents that the game reads for this event.</summary>
    IReadOnlyList<string>? BalanceKeys { get; }

    bool HasLeaderboard { get; }

    /// <summary>How long after its end no other event of the same kind comes.</summary>
    TimeSpan Cooldown { get; }

    bool HasSchedule { get; }
    EventBehaviour Behaviour { get; }
}

/// <summary>An event that runs on dates.</summary>
[MessagePackObject]
public sealed record EventSettings : IEventSettings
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
    [Key(18)] public EventBehaviour Behaviour { get; init; }

    [IgnoreMember] public bool HasSchedule => true;
}

/// <summary>One run of an event.</summary>
[MessagePackObject]
public sealed record EventScheduleItem
{
    [Key(0)] public DateTime StartDate { get; init; }
    [Key(1)] public DateTime EndDate { get; init; }
    [Key(2)] public bool IsJoinEnabled { get; init; }
    [Key(3)] public bool IsForceStop { get; init; }
}

/// <summary>Against whom an event is played, and for whom.</summary>
public enum EventBehaviour : byte
{
    RegularPvp, Newbie, RegularPve,
}

/// <summary>Tells who may join an event.</summary>
public static class EventExtensions
{
    public static bool IsJoinConditionMatch(this IEventSettings settings, IUserValueProvider provider) =>
        settings.JoinFilters is not { Count: > 0 } groups || groups.Any(group => group.IsMatch(provider));
}
