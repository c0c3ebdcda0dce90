namespace Events;

/// <summary>Explains how players win in the level of an event.</summary>
public sealed class LevelEventRules : Window
{
    public override string WindowType => "LevelEventBattlePassInfoScreen";
    public override bool Temporary => true;

    protected override Node Build(Kit kit) => kit.Explanation("event_rules",
        kit.Tip(Icon.Coin, "event_rules_money"),
        kit.Tip(Icon.Gift, "event_rules_pass"),
        kit.Tip(Icon.Trophy, "event_rules_race"),
        kit.Tip(Icon.Clock, "event_rules_end"));
}
