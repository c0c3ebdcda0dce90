using MessagePack;

namespace LiveOps;

/// <summary>All events of the balance.</summary>
[MessagePackObject]
public sealed record EventSettingsContainer
{
    [Key(0)] public EventCommonSettings? Common { get; init; }
    [Key(1)] public IReadOnlyList<IEventSettings?>? RegularEvents { get; init; }
    [Key(2)] public IReadOnlyList<IEventGroupSettings?>? EventGroups { get; init; }
    [Key(3)] public IReadOnlyList<INewbieEventSettings?>? NewbieEvents { get; init; }
    [Key(4)] public IReadOnlyList<IEventSettings?>? SeasonalEvents { get; init; }

    /// <summary>Regular, newbie and seasonal events in this order, without the kinds that this version doesn't know.</summary>
    public IReadOnlyList<IEventSettings> GetAllEvents() =>
        [.. new[] { RegularEvents, NewbieEvents, SeasonalEvents }.SelectMany(list => list ?? []).OfType<IEventSettings>()];
}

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

/// <summary>Events that share a limit of how many a player has at once.</summary>
[Union(0, typeof(EventGroupSettings))]
public interface IEventGroupSettings : IFilterContainerGroup
{
    int MaxEvents { get; }
}

/// <summary>A group of events as the balance writes it.</summary>
[MessagePackObject]
public sealed record EventGroupSettings : IEventGroupSettings
{
    [Key(0)] public string Id { get; init; }
    [Key(1)] public int IdHash { get; init; }
    [Key(2)] public int MaxEvents { get; init; }
}

/// <summary>Numbers and names that hold for every event.</summary>
public static class EventConstants
{
    /// <summary>Contexts of the game that are no events.</summary>
    public static readonly IReadOnlyList<string> SystemExternalIds = ["Core", "Piggy", "GemPass"];

    /// <summary>Events whose offers come without the player having joined.</summary>
    public static readonly IReadOnlyList<string> OfferWithoutJoinExternalIds = ["BBQ Season", "Duderod Ezed"];

    public static readonly TimeSpan MinBotUpdateCooldown = TimeSpan.FromMinutes(5);

    /// <summary>Until this day of a player's life, he gets events of his own. Those that begin later are the same for everybody.</summary>
    public const int FirstSharedDay = 33;

    /// <summary>Newbie events start on this grid.</summary>
    public static readonly TimeSpan NewbieScheduleInterval = TimeSpan.FromMinutes(15);
}
