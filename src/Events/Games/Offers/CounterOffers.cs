using LiveOps;

namespace Events;

/// <summary>Shows the backend's offers for events with a <see cref="Stand"/>.</summary>
sealed class CounterOffers(EventCalendar calendar, MUI ui) : IOfferController
{
    public bool Shows(Offer offer, OfferGroup group) =>
        offer is { Layout: OfferLayout.GoldRushPopup or OfferLayout.OneBundlePopup, Bundles.Count: 1 } && FindStand(group) is not null;

    public string GetTitle(OfferState offer) => StandOf(offer).Title;

    public OfferFace GetFace(OfferState offer) => StandOf(offer).Face;

    public Window ShowPopup(OfferState offer, WindowOpenSource source) => ui.ShowModeledWindowByFade<CounterPopup, OfferPopupModel>(new(offer), source);

    public Stand StandOf(OfferState offer) => FindStand(offer.Group)!;

    Stand? FindStand(OfferGroup group) => calendar.Events.FirstOrDefault(live => live.Definition.ExternalId == group.EventExternalId)?.Definition.Stand;
}
