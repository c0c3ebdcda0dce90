using R3;

namespace Features;

/// <summary>Stands at the side of the main screen while somebody waits there with a reagent that the next step lacks.</summary>
sealed class ReagentInvestorButton(ReagentInvestor investor, MUI ui, Portraits portraits, ClocksService clocks, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.FuelInvestor;

    public RoundButton Build(Kit kit)
    {
        var button = kit.RoundEventButton(OrderPapers.Flask, new(0xFFD84A, 0xFF9416));
        button.Clicked += () => ui.ShowWindowByFade<MissingReagentsPopup>(WindowOpenSource.Manual);
        level.Own(clocks.Seconds.AsUnitObservable().Prepend(Unit.Default).Subscribe(_ =>
        {
            var gift = investor.IsNews ? null : investor.Offer;
            button.Node.ActiveSelf = gift is not null;
            if (gift is null)
                return;
            (button.Icon, button.Badge.Text) = (portraits.Of(gift.Item.GetModel()), $"+{gift.Amount}");
            button.TimeLeft = TimeSpan.FromSeconds(investor.SecondsLeft);
        }));
        return button;
    }
}
