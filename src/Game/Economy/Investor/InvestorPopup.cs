namespace Game;

/// <summary>The investor offers about a minute's income.</summary>
public sealed partial class InvestorPopup : InvestorOfferPopup<InvestorPopupModel>
{
    public override bool IsFullScreen => true;

    MoneyFlight _flight;
    RewardService _rewards;
    LocalMoney _local;
    IEventLevel? _event;

    RewardedPlacement Placement =>
        _event is not null ? RewardedPlacement.LevelEventSoftInvestor
        : Model.Gifts.Any(gift => !gift.IsSurprise && gift.Reward.ID == RewardId.CurrencyGem) ? RewardedPlacement.InvestorMoneyAndGems
        : RewardedPlacement.InvestorMoney;

    void Construct(MoneyFlight flight, RewardService rewards, LevelPlan level, Whereabouts player) =>
        (_flight, _rewards, _local, _event) = (flight, rewards, level.Money, player.Event);

    protected override void OnOpened()
    {
        base.OnOpened();
        (_money.Icon, _money.Text) = (_local.Purse, _local.Write(Model.Reward));
        (_factor.Text, _factor.Node.ActiveSelf) = ($"x{Model.Factor.AmountText()}", Model.Factor > 1);
        foreach (var gift in Model.Gifts.Where(gift => !gift.IsSurprise))
            _gifts.With(new Kit().RewardPreview(gift.Reward, 190));
        _gifts.Node.ActiveSelf = _gifts.Node.Children.Count > 0;
        _advice.SetText(Model.AllAutomated ? "investor_all_automated" : "investor_not_automated", _local.Write(Model.MaxReward));
        _advice.Node.ActiveSelf = Model.HasAdvice;
        Offer.Initialize(Placement, "claim", Model.IsFree);
        Offer.PingAdViewInteraction();
        _text.SetText(Offer.IsFree ? "investor_text_free" : "investor_text");
        _frame.CloseButton.Node.ActiveSelf = !Model.IsFirst;
    }

    protected override void ShowPayment()
    {
        _flight.Play(_money.Picture.Node);
        foreach (var gift in Model.Gifts)
            _rewards.ApplyReward(gift.Reward, _money.Picture.Node).Detach();
    }
}
