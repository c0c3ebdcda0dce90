namespace Events;

/// <summary>Announces the board game, which is still in its box.</summary>
public sealed class BoardGameComingSoonPopup : ComingSoonPopup
{
    BoardGameSeasonTheme _theme;

    void Construct(BoardGameThemeService themes) => _theme = themes.CurrentTheme;

    protected override Node Build(Kit kit) => Announcement(kit, _theme.Title, _theme.Header, kit.Person(Cast.Lily, "Waving"), _theme.Say("boardgame_soon"));
}
