namespace Events;

/// <summary>How the board game works, in three pictures.</summary>
public sealed class BoardGameInfoPopup : Window, IPartOf<BoardGameScreen>
{
    public override bool Temporary => true;

    protected override Node Build(Kit kit) => kit.Explanation("boardgame_title",
        kit.Tip(BoardIcons.Wheel, "boardgame_rule_spin"), kit.Tip(Icon.Star, "boardgame_rule_collect"), kit.Tip(Icon.Chest, "boardgame_rule_road"));
}
