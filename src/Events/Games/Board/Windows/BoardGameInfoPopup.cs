namespace Events;

/// <summary>How the board game works, in three pictures.</summary>
public sealed class BoardGameInfoPopup : Window, IPartOf<BoardGameScreen>
{
    BoardGameSeasonTheme _theme;

    public override string WindowType => "boardgame_info";
    public override bool Temporary => true;

    void Construct(BoardGameThemeService themes) => _theme = themes.CurrentTheme;

    protected override Node Build(Kit kit) => kit.Explanation(_theme.Title,
        kit.Tip(BoardIcons.Wheel, "boardgame_rule_spin"), kit.Tip(Icon.Star, "boardgame_rule_collect"), kit.Tip(Icon.Chest, _theme.Say("boardgame_rule_road")));
}
