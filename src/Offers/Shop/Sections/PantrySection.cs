namespace Offers;

/// <summary>Bourbon for managers and hammers for the workshop, each from the day on which the player can use it.</summary>
sealed class PantrySection(FeatureGates gates, MRemoteConfig remote, LevelKeys level) : IShopSection
{
    static readonly CurrencyOfferAmountType[] Sizes = Enum.GetValues<CurrencyOfferAmountType>();

    readonly Dictionary<CurrencyOfferAmountType, CurrencyOfferButton> _bottles = [];
    Node _bourbon, _hammers;

    public ShopPlace Place => ShopPlace.Bourbon;
    public bool IsAvailable => SellsBourbon || SellsHammers;

    public bool SellsBourbon => gates.Of("crew").IsOpen;

    /// <summary>Events have no workshop.</summary>
    public bool SellsHammers => level.IsCore && gates.Of("vault").IsOpen;

    public Node Build(Kit kit)
    {
        var prices = Prices;
        _bourbon = Cabinet(kit, "shop_bourbon", StoreWalls.Bar, new(0xC9773C, 0x7A3E18), 0x4A1E08, ScaleRewardsConfig.Bourbon,
            [(BourbonWares.One, 170), (BourbonWares.Crate, 190), (BourbonWares.Keg, 196)],
            size => OfferOf(size, prices), _bottles);
        _hammers = Cabinet(kit, "shop_hammers", StoreWalls.Pegboard, new(0x5CD6CC, 0x14706A), 0x0A4A46, ScaleRewardsConfig.Hammers,
            [(HammerWares.One, 170), (HammerWares.Bucket, 190), (HammerWares.Crate, 200)],
            CurrencyOffer.Hammers, []);
        var row = kit.Row(Kit.Gap, _bourbon, _hammers).Sized(IShopSection.Width, ShopParts.CabinetHeight).At(Corner.Bottom);
        return Node.Ui("pantry").Sized(IShopSection.Width, ShopParts.CabinetHeight + 37).With(row);
    }

    public void Refresh()
    {
        (_bourbon.ActiveSelf, _hammers.ActiveSelf) = (SellsBourbon, SellsHammers);
        var prices = Prices;
        foreach (var (size, bottle) in _bottles)
            bottle.Offer = OfferOf(size, prices);
    }

    /// <summary>Read at each visit, as a server may have changed them.</summary>
    BourbonShopConfig Prices => BourbonShopConfig.Read(remote.GetStringValue("bourbon_shop_config"));

    static CurrencyOffer OfferOf(CurrencyOfferAmountType size, BourbonShopConfig prices) => CurrencyOffer.Bourbon(size, prices[size].Amount, prices[size].GemPrice);

    static Node Cabinet(Kit kit, string name, Func<float, float, Sprite> wall, Tones frame, uint dark, ScaleRewardsConfig forCommercials,
        (Trinket Thing, float Size)[] wares, Func<CurrencyOfferAmountType, CurrencyOffer> offerOf, Dictionary<CurrencyOfferAmountType, CurrencyOfferButton> buttons)
    {
        var cabinet = kit.Cabinet(name, wall(ShopParts.CabinetWidth - 24, ShopParts.CabinetHeight - 24), frame);
        foreach (var size in Sizes)
        {
            var (offer, x) = (offerOf(size), ((int)size - 1) * 190f);
            var (ware, amount) = (kit.Ware(wares[(int)size].Thing, wares[(int)size].Size), kit.Value("", Letters.Outlined(50, dark)).Sized(184, 60));
            var buy = kit.PriceButton(Look.Blue, Icon.Gem, $"{offer.Price}").Sized(176, 88);
            cabinet.Add(ware.At(Corner.Bottom, x, ShopParts.Board + 24), amount.At(Corner.Bottom, x, 108), buy.At(Corner.Bottom, x, 18));
            ware.Add(buttons[size] = new CurrencyOfferButton(offer, ware.Children[1].Require<Image>(), amount, buy));
        }
        cabinet.Add(kit.ScaleRewardButton(forCommercials, 190, 86).Node.At(Corner.TopRight, Corner.Right, -8, -4));
        return cabinet;
    }
}
