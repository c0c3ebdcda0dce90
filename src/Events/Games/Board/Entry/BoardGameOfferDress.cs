using LiveOps;

namespace Events;

/// <summary>The offers of the board game wear its season.</summary>
sealed class BoardGameOfferDress(BoardGameThemeService themes) : IOfferDress
{
    public Heading? Of(OfferState offer) => offer.Group.EventExternalId == RoadTrip.Definition.ExternalId && themes.CurrentTheme is { IsDressed: true } theme
        ? new(theme.Title, theme.Say("boardgame_offer"), theme.Ink)
        : null;
}
