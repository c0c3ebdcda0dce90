namespace Events;

/// <summary>How a festival works, in three pictures.</summary>
public sealed class FestivalRules : Window, IPartOf<BarbecuePage>, IPartOf<BurningFestPage>
{
    MUI _ui;

    public override bool Temporary => true;

    void Construct(MUI ui) => _ui = ui;

    protected override Node Build(Kit kit) => kit.Explanation("festival_rules",
        kit.Tip(Icon.Star, $"{(_ui.Open<FestivalPage>()?.Plan ?? Barbecue.Plan).Look.Name}_rule_stars"), kit.Tip(Icon.Up, "festival_rule_ladder"), kit.Tip(Icon.Shop, "festival_rule_shop"));
}
