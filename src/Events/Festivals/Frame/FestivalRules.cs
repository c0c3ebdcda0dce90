namespace Events;

/// <summary>How a festival works, in three pictures.</summary>
public sealed class FestivalRules : Window, IPartOf<BarbecuePage>, IPartOf<BurningFestPage>
{
    public override bool Temporary => true;

    protected override Node Build(Kit kit) => kit.Explanation("festival_rules",
        kit.Tip(Icon.Star, "festival_rule_stars"), kit.Tip(Icon.Up, "festival_rule_ladder"), kit.Tip(Icon.Shop, "festival_rule_shop"));
}
