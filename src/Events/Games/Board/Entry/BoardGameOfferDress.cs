using LiveOps;

namespace Events;

/// <summary>The offers of the board game wear its season.</summary>
sealed class BoardGameOfferDress(SeasonService seasons) : IOfferDress
{
    public Heading? Of(OfferState offer) => offer.Group.EventExternalId == RoadTrip.Definition.ExternalId && BoardGameSeasonTheme.Of(seasons.Shown.CurrentValue) is { IsDressed: true } theme
        ? new(theme.Title, theme.Say("boardgame_offer"), theme.Ink)
        : null;
}
