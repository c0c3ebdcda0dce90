namespace Events;

/// <summary>The board from close by, and the chests beside its roads.</summary>
public sealed class BoardGameActiveAnnouncePopup : ActiveAnnouncePopup
{
    BoardGameSeasonTheme _theme;

    void Construct(BoardGameThemeService themes) => _theme = themes.CurrentTheme;

    protected override Node Build(Kit kit) => Poster(kit, new(Board, _theme.Sky, _theme.Sheet, _theme.Ink, _theme.Title, _theme.Say("boardgame_invitation"), "announce_enter")
    {
        PrizesTitle = "boardgame_prizes",
        Prizes = [.. BoardGameProgress.Chests.Distinct().Select(chest => kit.Icon(BaseLootBoxConfig.LootBoxData[chest].Look.Icon, 200))],
    });

    ModelView Board() => new(BoardPicture.Make(_theme)) { Pitch = 38, Width = 12, Middle = new(0, .6f, 0), Lighting = _theme.Light };
}
