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
