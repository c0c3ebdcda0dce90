using R3;

namespace Features;

/// <summary>Stands at the side of the main screen for as long as the reagents are on offer.</summary>
sealed class DeficitOfferButton(DeficitOffer offer, MUI ui, Portraits portraits, ClocksService clocks, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.FuelDeficitOffer;

    public RoundButton Build(Kit kit)
    {
        var button = kit.RoundEventButton(portraits.Of(OrderItemType.reagent_octane.GetModel()), new(0xFFD84A, 0xFF9416));
        button.Clicked += () => ui.ShowWindowByFade<DeficitOfferPopup>(WindowOpenSource.Manual);
        level.Own(clocks.Seconds.AsUnitObservable().Prepend(Unit.Default).Subscribe(_ =>
        {
            button.Node.ActiveSelf = offer.Deal is not null;
            button.TimeLeft = offer.TimeLeft;
        }));
        return button;
    }
}
