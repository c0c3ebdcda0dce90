namespace Game;

/// <summary>An event's own investor offers its currency, and shows how far it is to a better offer.</summary>
public sealed partial class LevelEventCurrencyInvestorPopup : InvestorOfferPopup<LevelEventInvestorPopupModel>
{
    MoneyFlight _flight;

    void Construct(MoneyFlight flight) => _flight = flight;

    protected override void OnOpened()
    {
        base.OnOpened();
        var theme = CurrencyInvestorTheme.Of(Model.Currency);
        Dress(new(), theme);
        _adsLeft.SetText(Model.IsLast ? "investor_best_offer" : theme.AdsLeftText, Model.NextAmount - Model.CurrentAmount);
        Offer.Initialize(RewardedPlacement.LevelEventEvolveInvestor, "claim", Model.IsFree);
        Offer.PingAdViewInteraction();
    }

    protected override void ShowPayment() => _flight.Play(_tokens, Model.Currency, Model.RewardAmount);
}
