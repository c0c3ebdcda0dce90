using R3;

namespace Offers;

/// <summary>How the piggy bank works. The window closes when the offer ends.</summary>
public sealed class PiggyBankInfoScreen : Window
{
    PiggyBankOfferService _piggy;

    public override string WindowType => "PiggyInfoScreen";

    void Construct(PiggyBankOfferService piggy) => _piggy = piggy;

    protected override Node Build(Kit kit) => kit.Explanation("piggy_title",
        kit.Tip(Icon.Gem, "piggy_info_fill"),
        kit.Tip(Icon.Hammer, "piggy_info_break"),
        kit.Tip(PiggyIcons.PiggyBank, "piggy_info_grow"));

    protected override void SubscribeEvents() => WhileOpen(_piggy.Detail.Skip(1).Where(piggy => piggy is null).Subscribe(_ => CloseByFade()));
}
