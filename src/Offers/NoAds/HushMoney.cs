namespace Offers;

/// <summary>
/// No unasked commercials, and double income, both for good. It is only sold where commercials come unasked: in the shop's window, and to
/// players who come back, until it is bought.
/// </summary>
sealed class HushMoney(AdBreaks breaks, MAds ads, PermanentIncome income) : IShopSection, IOfflineStrip
{
    const string Product = "hush_money";

    static readonly RarityLook Evening = new(new(0x5CD68A, 0x14706A), 0x0A3A34, 0xE0FFC8);

    Node _banner;
    string _line = "";

    public ShopPlace Place => ShopPlace.Offers;
    public bool IsAvailable => breaks.AreOn && !income.IsOwned;

    /// <summary>Players who have paid for no commercials are only offered the income.</summary>
    string Line => ads.AreAdsDisabled ? "hush_money_rest" : "hush_money_line";

    Node IShopSection.Build(Kit kit)
    {
        _banner = Node.Ui("hush money");
        Refresh();
        return _banner;
    }

    public void Refresh()
    {
        if (_line == Line && _banner.Children.Count > 0)
            return;
        var kit = new Kit();
        _banner.Holding(kit.Banner(Evening, LoudTelevision.Quiet(kit, 620, 440).At(Corner.BottomLeft, -20, -20), "hush_money_title", _line = Line, Price(kit, "shop").Button).Fill());
    }

    /// <summary>The strip bursts into sparkles once its offer is bought.</summary>
    Node IOfflineStrip.Build(Kit kit)
    {
        var (price, sparkles) = (Price(kit, "offline_income"), Glints.Scatter());
        var strip = Node.Ui("hush money").Fill().With(
            kit.Surface(Surfaces.Glow(Evening, new(IOfflineStrip.Width, IOfflineStrip.Height), 30)).Fill(),
            LoudTelevision.Quiet(kit, 250, 220).At(Corner.BottomLeft, 6, -4),
            kit.Text("hush_money_title", Letters.Title(58, Evening.Dark)).Sized(520, 70).At(Corner.TopLeft, 252, -14),
            kit.Text(Line, Letters.Outlined(34, Evening.Dark) with { Wrap = true }).Sized(520, 80).At(Corner.TopLeft, 252, -86),
            price.Sized(290, 120).At(Corner.Right, -24));
        price.Purchased += _ =>
        {
            strip.ActiveSelf = false;
            sparkles.Emit(40);
        };
        return Node.Ui("offer").Sized(IOfflineStrip.Width, IOfflineStrip.Height).With(kit.Effect(sparkles).At(Corner.Center), strip);
    }

    static PurchaseButton Price(Kit kit, string source)
    {
        var price = kit.PurchaseButton(Look.Green);
        price.Offer(new(Product, source) { Offer = "x2_income" });
        return price;
    }
}
