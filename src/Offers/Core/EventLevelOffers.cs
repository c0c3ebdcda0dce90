using LiveOps;

namespace Offers;

/// <summary>In the level of an event, shows the backend's offers for its guests, as long as the store is open.</summary>
sealed class EventLevelOffers(MUI ui, MIAPManager store, IManagerCurrencyProvider coins, Whereabouts player) : IOfferController
{
    readonly string? _event = player.Event?.ExternalId;

    public bool Shows(Offer offer, OfferGroup group) => store.IsInitialized && group.EventExternalId == _event
        && offer.Layout is OfferLayout.OneBundlePopup or OfferLayout.ThreeBundlePopup && OfferWindows.Fits(offer);

    public string GetTitle(OfferState offer) => offer.Offer.Layout is OfferLayout.OneBundlePopup ? "welcome_wagon_title" : "travel_light_title";

    /// <summary>No window opens by itself there, and nothing else leads to an offer.</summary>
    public bool HasButton(OfferState offer) => true;

    /// <summary>An offer of one bundle and one of three may run at once, so their buttons have different colors.</summary>
    public OfferFace GetFace(OfferState offer) => new(RewardLooks.Of(coins.Currency).Icon,
        offer.Offer.Layout is OfferLayout.OneBundlePopup ? new(0xFFB84A, 0xE8701A) : new(0x8AD4FF, 0x2A7ADC));

    public Window ShowPopup(OfferState offer, WindowOpenSource source) => offer.Offer.Layout is OfferLayout.OneBundlePopup
        ? ui.ShowModeledWindowByFade<OneBundlePopup, OfferPopupModel>(new(offer), source)
        : ui.ShowModeledWindowByFade<ThreeBundlePopup, OfferPopupModel>(new(offer), source);
}
