namespace Offers;

partial class TicketOfferScreen
{
    PurchaseButton _price;
    Node _goods;

    protected override Node Build(Kit kit)
    {
        const float card = 268;
        _goods = kit.RewardPreview(Offer.Deal.Rewards[0], card).Node;
        var line = kit.Row(30, _goods, kit.Text("ticket_offer_line", Letters.Paragraph(50) with { Align = TextAlign.Left }).Sized(820, card));
        var counter = kit.Card(640, kit.Column(24, line, (_price = kit.PurchaseButton(Look.Green)).Sized(1100, 212))).Sized(1240, 640).At(Corner.Bottom, 0, 124);
        return kit.Poster(new("ticket_offer_title", "ticket_offer_joke", 0x7A1218), BoxOffice.Picture,
            BoxOffice.Serve(kit, Poster.Width, 1240).At(Corner.Top, 0, -400), counter,
            kit.Worth(Prices.Times(Offer.Deal), "offer_value", 250).At(Corner.Bottom, Corner.Center, 510, 770), (Timer = kit.Timer(isOffer: true, size: 46)).At(Corner.Bottom, 24, 30));
    }
}
