namespace Offers;

/// <summary>How the piggy bank works.</summary>
public sealed class PiggyBankInfoScreen : Window
{
    public override string WindowType => "PiggyInfoScreen";

    protected override Node Build(Kit kit) => kit.Explanation("piggy_title",
        kit.Tip(Icon.Gem, "piggy_info_fill"),
        kit.Tip(Icon.Hammer, "piggy_info_break"),
        kit.Tip(PiggyIcons.PiggyBank, "piggy_info_grow"));
}
