namespace Game;

/// <summary>The investor offers about a minute's income.</summary>
public sealed partial class InvestorPopup : InvestorOfferPopup<InvestorPopupModel>
{
    MoneyFlight _flight;
    RewardedPlacement _placement;

    void Construct(MoneyFlight flight, LevelKeys level) =>
        (_flight, _placement) = (flight, level.IsCore ? RewardedPlacement.InvestorMoney : RewardedPlacement.LevelEventSoftInvestor);

    protected override void OnOpened()
    {
        base.OnOpened();
        _text.SetText(Model.IsFree ? "investor_text_free" : "investor_text");
        _money.Text = Model.Reward.InDollars();
        _advice.SetText(Model.AllAutomated ? "investor_all_automated" : "investor_not_automated", Model.MaxReward.InDollars());
        Offer.Initialize(_placement, "claim", Model.IsFree);
        Offer.PingAdViewInteraction();
        // Nobody should turn down a present by mistake.
        _popup.CloseButton.Node.ActiveSelf = !Model.IsFree;
    }

    protected override void ShowPayment() => _flight.Play(_money.Picture.Node);
}
