namespace Game;

partial class UIBuildingStepWindow
{
    UnlockBuyButton _buy;
    Node _gemOffer;
    KitButton _gemButton;

    /// <param name="look">How the business looks afterwards.</param>
    /// <param name="offer">What the purchase brings besides the business itself.</param>
    protected Node Build(Kit kit, string buy, BuildingLook look, params ReadOnlySpan<Node> offer)
    {
        var popup = kit.LotPopup(StationName, Model.Header(), kit.Building(Model, look, 540, _visitors),
        [
            .. offer,
            _buy = kit.BuyButton(buy).Sized(520, 170),
            _gemOffer = kit.Row(20,
                kit.Text("or", Letters.Caption(40, Letters.LightBrown)),
                _gemButton = kit.PriceButton(Look.Blue, Icon.Gem, "").Sized(320, 110).Refusing(() => "missing_gems").Lockable()),
        ]);
        (popup.Lot, popup.Sign) = (Component.Transform, LotSigns.Price(Component.Business.Site, Building.IsOpen) - Component.Transform.Position);
        return popup;
    }

    void ShowGems(int gems) => _gemButton.Node.All<Amount>().First().Text = $"{gems:N0}";
}
