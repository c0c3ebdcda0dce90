using MessagePack;

namespace LiveOps;

/// <summary>Offers of which the player sees only so many at once.</summary>
[MessagePackObject]
public sealed record OfferGroup : IFilterContainerGroup
{
    [Key(0)] public string Id { get; init; }
    [Key(1)] public int IdHash { get; init; }

    /// <summary>The event or context that the offers belong to.</summary>
    [Key(2)] public string EventExternalId { get; init; }

    [Key(3)] public int MaxOffers { get; init; }
    [Key(4)] public GroupOverflowBehaviour OverflowBehaviour { get; init; }

    /// <summary>After an offer of the group ended, no other starts for so long.</summary>
    [Key(5)] public TimeSpan Cooldown { get; init; }
}
