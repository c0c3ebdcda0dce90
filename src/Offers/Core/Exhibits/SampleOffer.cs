using LiveOps;

namespace Offers;

/// <summary>An offer of the packaged balance, to be looked at without a backend.</summary>
static class SampleOffer
{
    static readonly Lazy<ClientBalanceRaw> Balance = new(() => BalanceDocuments.Read(PackagedBalance.Folder, DateTime.UtcNow).Balance);

    public static OfferState Of(string id)
    {
        var time = new BackendTimeRepository(Runtime.Current.Clock.Provider);
        OfferSettings[] all = [.. Balance.Value.GetOfferSettings()];
        var offer = all.SelectMany(settings => settings.Offers ?? []).Single(offer => offer.Id == id);
        var group = all.SelectMany(settings => settings.OfferGroups ?? []).Single(group => group.IdHash == offer.GroupIdHash);
        return OfferState.Begin(offer, group, time, time.UtcNow + offer.Duration);
    }
}
