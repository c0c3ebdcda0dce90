namespace Events;

/// <summary>Knows the board game's season: that of the run that is on, or else of the next one.</summary>
sealed class BoardGameThemeService(SeasonService seasons, EventCalendar calendar)
{
    readonly LiveEvent _event = calendar.Of(RoadTrip.Definition);

    public SeasonType Season => seasons.Present is not SeasonType.None and var season ? season : SeasonService.SeasonOf(_event.Run?.BalanceKeys ?? []);

    public BoardGameSeasonTheme CurrentTheme => BoardGameSeasonTheme.Of(Season);
}
