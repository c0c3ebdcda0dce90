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
