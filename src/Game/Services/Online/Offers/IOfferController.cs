using LiveOps;

namespace Game;

/// <summary>
/// Shows the backend's offers of some kind. Whoever has a window for them registers it with the level's services; offers that nobody
/// shows don't reach the player.
/// </summary>
public interface IOfferController
{
    bool Shows(Offer offer, OfferGroup group);

    /// <summary>The key of the title under which the player knows the offer.</summary>
    string GetTitle(OfferState offer);

    /// <summary>The offer has a button at the side of the main screen.</summary>
    bool HasButton(OfferState offer) => offer.Offer.HasButton;

    /// <summary>How the offer looks at the side of the main screen.</summary>
    OfferFace GetFace(OfferState offer);

    /// <summary>Asks for the offer's window, which opens when its turn has come.</summary>
    Window ShowPopup(OfferState offer, WindowOpenSource source);
}

/// <summary>The round button of an offer.</summary>
public sealed record OfferFace(Sprite Icon, Tones Tones);
