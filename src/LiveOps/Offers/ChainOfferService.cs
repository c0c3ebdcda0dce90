namespace LiveOps;

/// <summary>Offers whose bundles are taken one after the other.</summary>
public sealed class ChainOfferService(OfferService offers)
{
    /// <summary>The chain of an event or context, or null.</summary>
    public ChainStateDetail? GetStateDetail(string eventExternalId) =>
        offers.GetActiveOffers(eventExternalId).FirstOrDefault(state => state.Offer.Type == OfferType.Chain) is { } chain ? new(chain) : null;
}

/// <summary>How far the player has come along a chain. It follows the offer.</summary>
public sealed record ChainStateDetail(OfferState OfferState)
{
    /// <summary>The links still to take; only the first of them is on sale.</summary>
    public IReadOnlyList<BundleState> Ahead => [.. OfferState.BundleStates.SkipWhile(link => link.IsBought)];
}
