namespace Offers;

partial class WorkshopOfferWindow
{
    const uint Dark = 0x0E4442;

    static readonly Tones Strip = new(0xFF8A5C, 0xD8402A);

    readonly Kit _kit = new();
    Node _deals;

    protected override Node Build(Kit kit) => kit.Poster(new("garage_sale_title", "garage_sale_joke", Dark) { Style = Letters.Title(122, Dark) }, GarageSale.House,
        GarageSale.Open(kit, Poster.Width, 1000).At(Corner.Top, 0, -330),
        _deals = Node.Ui("deals").Fill(), (Timer = kit.Timer(isOffer: true, size: 44)).At(Corner.TopLeft, 44, -286));

    /// <summary>Three boxes on the drive, and below them the garage.</summary>
    void Lay(Deal[] deals)
    {
        const float foot = 286;
        if (deals is not [var box, var shelf, var car, var garage])
            return;
        _deals.Add(
            _kit.Small(box.Rewards, from => _kit.Sell(box, from), 366, 690, "garage_sale_box").At(Corner.BottomLeft, 28, foot),
            _kit.Small(car.Rewards, from => _kit.Sell(car, from), 366, 690, "garage_sale_car").At(Corner.BottomRight, -28, foot),
            _kit.Best(shelf.Rewards, from => _kit.Sell(shelf, from), 516, 770, _kit.Worth(Prices.Discount(shelf), "offer_off", 190).Node)
                .At(Corner.Bottom, 0, foot - 10));

        var rewards = Row(garage, 150, 10, 640);
        _deals.Add(_kit.Surface(Surfaces.Block(Strip, 48)).Sized(1264, 216).At(Corner.Bottom, 0, 44).With(
            _kit.Text("garage_sale_all", Letters.Outlined(46, 0x7A1A10) with { Wrap = true }).Sized(236, 150).At(Corner.Left, 26, 4),
            _kit.Row(10, rewards).Sized(640, 150).At(Corner.Left, 268, 4), _kit.Sell(garage, rewards).Sized(320, 150).At(Corner.Right, -24, 4)));
    }

    /// <summary>The goods of a deal side by side, smaller where there are many.</summary>
    Node[] Row(Deal deal, float size, float gap, float width) =>
        [.. deal.Rewards.Select(reward => _kit.RewardPreview(reward, Math.Min(size, (width + gap) / deal.Rewards.Length - gap)).Node)];

    void LayAgain(Deal deal)
    {
        var rewards = Row(deal, 268, 24, 1200);
        _deals.Add(_kit.Surface(Surfaces.Block(Tones.Gold, 56)).Sized(1244, 800).At(Corner.Bottom, 0, 90).With(
            _kit.Text("garage_sale_again", Letters.Outlined(54, 0x8A3E04)).Sized(1020, 80).At(Corner.Top, -56, -44),
            _kit.Row(24, rewards).Sized(1200, 268).At(Corner.Top, 0, -160), _kit.Sell(deal, rewards).Sized(1160, 230).At(Corner.Bottom, 0, 44),
            _kit.Worth("+25%", "bundle_more", 236).At(Corner.TopRight, Corner.Center, -70, 30)));
    }
}
