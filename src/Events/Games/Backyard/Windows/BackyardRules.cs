namespace Events;

/// <summary>How the garden works, in three pictures.</summary>
public sealed class BackyardRules : Window, IPartOf<BackyardScreen>
{
    public override string WindowType => "DiggingInfoScreen";
    public override bool Temporary => true;

    protected override Node Build(Kit kit) => kit.Explanation("backyard_title",
        kit.Tip(BackyardIcons.Shovel, "backyard_rule_dig"), kit.Tip(Icon.Key, "backyard_rule_keys"), kit.Tip(Icon.Quest, "backyard_rule_shovels"));
}
