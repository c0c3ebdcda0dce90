using MessagePack;

namespace LiveOps;

/// <summary>The offers of one feature, with the groups they belong to.</summary>
[MessagePackObject]
public sealed record OfferSettings
{
    [Key(0)] public IReadOnlyList<Offer>? Offers { get; init; }
    [Key(1)] public IReadOnlyList<OfferGroup>? OfferGroups { get; init; }
}

/// <summary>All offers of the balance and their groups.</summary>
public sealed class OfferSettingsRepository
{
    Dictionary<int, Offer> _offers = [];
    Dictionary<int, OfferGroup> _groups = [];

    public event Action? DataChanged;

    public IReadOnlyList<Offer> Offers { get; private set; } = [];
    public IReadOnlyList<OfferGroup> OfferGroups { get; private set; } = [];

    public Offer? GetOffer(int idHash) => _offers.GetValueOrDefault(idHash);

    public OfferGroup? GetGroup(int idHash) => _groups.GetValueOrDefault(idHash);

    internal void SetData(IEnumerable<OfferSettings> settings)
    {
        var all = settings.ToList();
        var offers = all.SelectMany(item => item.Offers ?? []).ToIndex(offer => offer.IdHash);
        var groups = all.SelectMany(item => item.OfferGroups ?? []).ToIndex(group => group.IdHash);
        (_offers, _groups) = (offers, groups);
        (Offers, OfferGroups) = ([.. offers.Values], [.. groups.Values]);
        DataChanged.RaiseSafely();
    }
}
