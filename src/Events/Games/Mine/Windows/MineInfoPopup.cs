namespace Events;

/// <summary>How the mine works, in three pictures.</summary>
public sealed class MineInfoPopup : Window, IPartOf<MineScreen>
{
    public override string WindowType => "GoldRushInfoScreen";
    public override bool Temporary => true;

    protected override Node Build(Kit kit) => kit.Explanation("mine_title",
        kit.Tip(MineIcons.Nugget, "mine_rule_dig"), kit.Tip(MineIcons.Drill, "mine_rule_drill"), kit.Tip(Icon.Chest, "mine_rule_down"));
}
