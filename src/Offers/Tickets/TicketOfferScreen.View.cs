namespace Offers;

partial class TicketOfferScreen
{
    PurchaseButton _price;
    Node[] _goods;

    protected override Node Build(Kit kit)
    {
        const float width = 1200, card = 268, gap = 30;
        var rewards = Offer.Deal.Rewards;
        _goods = [.. rewards.Select(reward => kit.RewardPreview(reward, Math.Min(card, (width + gap) / rewards.Length - gap)).Node)];
        // The text is about tickets. Where a server adds other goods, they take its place.
        Node[] line = rewards is [_] ? [.. _goods, kit.Text("ticket_offer_line", Letters.Paragraph(50) with { Align = TextAlign.Left }).Sized(820, card)] : _goods;
        var counter = kit.Card(640, kit.Column(24, kit.Row(gap, line), (_price = kit.PurchaseButton(Look.Green)).Sized(1100, 212)).Grow()).Sized(1240, 640).At(Corner.Bottom, 0, 124);
        return kit.Poster(new("ticket_offer_title", "ticket_offer_joke", 0x7A1218), BoxOffice.Picture,
            BoxOffice.Serve(kit, Poster.Width, 1240).At(Corner.Top, 0, -400), counter,
            kit.Worth(Prices.Times(Offer.Deal), "offer_value", 250).At(Corner.Bottom, Corner.Center, 510, 770), (Timer = kit.Timer(isOffer: true, size: 46)).At(Corner.Bottom, 24, 30));
    }
}
