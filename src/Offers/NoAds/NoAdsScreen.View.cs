namespace Offers;

partial class NoAdsScreen
{
    PurchaseButton _price;
    ModelView _set;

    protected override Node Build(Kit kit)
    {
        _set = LoudTelevision.Shout(kit, Poster.Width, 1260).At(Corner.Top, 0, -372);
        var card = kit.Card(640, kit.Column(34,
            Promise(kit, Icon.Done, "no_ads_promise"),
            Promise(kit, Icon.Gift, "no_ads_gifts"),
            (_price = kit.PurchaseButton(Look.Green)).Sized(1100, 212))).Sized(1240, 640).At(Corner.Bottom, 0, 124);
        return kit.Poster(new("no_ads_title", "no_ads_joke", 0x3A1258), LoudTelevision.Evening,
            kit.Shade(640, 90, .7f).At(Corner.Top, Corner.Center, -220, -1476), kit.Shade(330, 70, .7f).At(Corner.Top, Corner.Center, 376, -1506), _set, card,
            (Timer = kit.Timer(isOffer: true, size: 46)).At(Corner.Bottom, 24, 30));
    }

    static Node Promise(Kit kit, Sprite icon, string text) =>
        Node.Ui(text).Sized(1188, 130).With(kit.Icon(icon, 110).At(Corner.Left), kit.Text(text, Letters.Paragraph(50) with { Align = TextAlign.Left }).Sized(1043, 130).At(Corner.Right));
}
