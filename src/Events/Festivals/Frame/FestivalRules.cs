namespace Events;

/// <summary>How a festival works, in three pictures.</summary>
public abstract class FestivalRules(FestivalPlan plan) : Window
{
    public override bool Temporary => true;

    protected override Node Build(Kit kit) => kit.Explanation("festival_rules",
        kit.Tip(Icon.Star, $"{plan.Look.Name}_rule_stars"), kit.Tip(Icon.Up, "festival_rule_ladder"), kit.Tip(Icon.Shop, "festival_rule_shop"));
}
