namespace Events;

/// <summary>Knows what the board game wears: the season that is on, or else the one that its next run brings.</summary>
sealed class BoardGameThemeService(SeasonService seasons, EventCalendar calendar)
{
    readonly LiveEvent _event = calendar.Of(RoadTrip.Definition);

    public SeasonType Season => seasons.Shown.CurrentValue is not SeasonType.None and var season ? season : SeasonService.SeasonOf(_event.Run?.BalanceKeys ?? []);

    public BoardGameSeasonTheme CurrentTheme => BoardGameSeasonTheme.Of(Season);
}
