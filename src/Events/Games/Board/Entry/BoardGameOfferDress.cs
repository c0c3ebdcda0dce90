using LiveOps;

namespace Events;

/// <summary>Dresses the offers for the board game in its season.</summary>
sealed class BoardGameOfferDress(BoardGameThemeService themes) : IOfferDress
{
    public OfferCostume? Of(OfferState offer) => offer.Group.EventExternalId == RoadTrip.Definition.ExternalId && themes.CurrentTheme is { Passenger: { } passenger } theme
        ? new(new(theme.Title, theme.Say("boardgame_offer"), theme.Ink), passenger)
        : null;
}
