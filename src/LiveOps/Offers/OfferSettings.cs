using MessagePack;

namespace LiveOps;

/// <summary>The offers of one feature, with the groups they belong to.</summary>
[MessagePackObject]
public sealed record OfferSettings
{
    [Key(0)] public IReadOnlyList<Offer>? Offers { get; init; }
    [Key(1)] public IReadOnlyList<OfferGroup>? OfferGroups { get; init; }
}
