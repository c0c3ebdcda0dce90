using LiveOps;

namespace Events;

/// <summary>Shows those of the backend's offers that are sold over a counter.</summary>
sealed class CounterOffers(MUI ui) : IOfferController
{
    public bool Shows(Offer offer, OfferGroup group) =>
        offer is { Layout: OfferLayout.GoldRushPopup or OfferLayout.OneBundlePopup, Bundles.Count: 1 } && Stand.Find(group) is not null;

    public OfferFace GetFace(OfferState offer) => Stand.Of(offer).Face;

    public Window ShowPopup(OfferState offer, WindowOpenSource source) => ui.ShowModeledWindowByFade<CounterPopup, OfferPopupModel>(new(offer), source);
}
