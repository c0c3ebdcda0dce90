namespace Events;

/// <summary>Invites the player to the board game: the board from close by, and the chests beside its roads.</summary>
public sealed class BoardGameActiveAnnouncePopup : ActiveAnnouncePopup
{
    public override string WindowType => "boardgame_announce";

    BoardGameSeasonTheme _theme;

    void Construct(BoardGameThemeService themes) => _theme = themes.CurrentTheme;

    protected override Node Build(Kit kit) => Poster(kit, new(Board, _theme.Sky, _theme.Sheet, _theme.Ink, _theme.Title, _theme.Say("boardgame_invitation"), "announce_enter")
    {
        PrizesTitle = "boardgame_prizes",
        People = [Make("sky", new DriftingClouds()).Across(0, 460).Node],
        Prizes = EventPoster.Chests(kit, BoardGameProgress.Chests),
    });

    /// <summary>The picture of the board, with Lily beside it.</summary>
    internal static Node Place(BoardGameSeasonTheme theme) => BoardPicture.Make(theme, new Kit().Actor(Cast.Lily, new(-3.4f, 0, -7.4f), 170, 2.4f, "Explain", Mood.Happy));

    ModelView Board() => new(Place(_theme))
    {
        Pitch = 18, FieldOfView = 40, Width = 13, Middle = new(0, 2.9f, -1.2f), IsLively = true,
        Lighting = _theme.Light with { HazeFits = null, HazeStart = 30, HazeEnd = 75, HazeAmount = .6f },
    };
}
