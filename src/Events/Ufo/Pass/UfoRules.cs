namespace Events;

/// <summary>How the pass works, in three pictures.</summary>
public sealed class UfoRules : Window, IPartOf<UfoPassPage>
{
    public override string WindowType => "SpaceInvadersInfoScreen";
    public override bool Temporary => true;

    protected override Node Build(Kit kit) => kit.Explanation("ufo_rules",
        kit.Tip(Icon.Quest, "ufo_rule_quests"), kit.Tip(UfoIcons.Photo, "ufo_rule_levels"), kit.Tip(UfoIcons.Saturn, "ufo_rule_tickets"));
}
