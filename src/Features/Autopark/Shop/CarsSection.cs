namespace Features;

/// <summary>The shelf of the collection in the shop: parts in three sizes, and boxes with cars.</summary>
sealed class CarsSection(AutoparkBalance balance, AutoparkOnboarding onboarding, CollectionChoice choice, MUI ui) : IShopSection
{
    const float Height = 826, TileHeight = 330;

    static readonly Trinket[] Parts = [CarWares.Gears, CarWares.GearBucket, CarWares.GearCrate];

    public ShopPlace Place => ShopPlace.Cars;
    public bool IsAvailable => choice.IsCars && onboarding.AreOffersOpened;

    public Node Build(Kit kit)
    {
        var parts = kit.Row(22, [.. balance.PartsPacks.Select(pack => PartsTile(kit, pack))]).Sized(IShopSection.Width - 68, TileHeight).At(Corner.Top, 0, -100);
        return Node.Ui("cars").Sized(IShopSection.Width, Height).With(
            Kit.Picture(Surfaces.Block(new(0xC86AD8, 0x5A2A9A), 42), 0, 0).Fill(),
            kit.Text("autopark_title", Letters.Outlined(58, 0x3A1470)).Sized(800, 76).At(Corner.Top, 0, -16), parts, ChestTile(kit).At(Corner.Bottom, 0, 30));
    }

    public void Refresh() { }

    static Node PartsTile(Kit kit, AutoparkPartsPack pack)
    {
        var (picture, amount) = (kit.Photo(Parts[(int)pack.Pack], 190), kit.Value("", Letters.Outlined(54, 0x8A3E04)).Sized(340, 64));
        var buy = kit.PriceButton(Look.Blue, Icon.Gem, $"{pack.Price}").Sized(300, 100);
        var tile = kit.Surface(Surfaces.Tile(new(0xFFE9B8, 0xFFC25A), 0x8A3E04, 36)).Sized(373, TileHeight).With(
            picture.At(Corner.Top, 0, 16), amount.At(Corner.Bottom, 0, 116), buy.At(Corner.Bottom, 0, 14));
        tile.Node.Add(new CurrencyOfferButton(
            new(pack.Pack, RewardId.CurrencyAutoparkParts, pack.Parts, pack.Price, new("autopark", "parts_pack", $"parts_pack_{(int)pack.Pack + 1}")), picture, amount, buy));
        return tile;
    }

    Node ChestTile(Kit kit)
    {
        var (buy, info) = (kit.PriceButton(Look.Blue, Icon.Gem, $"{balance.ChestPrice}").Sized(440, 124), kit.RoundButton(Icon.Info, 74));
        buy.Clicked += () => ui.ShowWindowByFade<CarChestBuyPopup>(WindowOpenSource.Manual);
        info.Clicked += () => ui.ShowWindowByFade<CarChestChancesPopup>(WindowOpenSource.Manual);
        return kit.Surface(Surfaces.Tile(RarityLook.Legendary.Tones, RarityLook.Legendary.Dark, 36)).Sized(IShopSection.Width - 68, TileHeight).With(
            kit.Photo(CarWares.Chest, 330).At(Corner.Left, 110, 6), kit.Text("autopark_chest", Letters.Outlined(64, RarityLook.Legendary.Dark)).Sized(560, 80).At(Corner.TopRight, -60, -50),
            buy.At(Corner.BottomRight, -120, 44), info.At(Corner.TopLeft, 10, -8));
    }
}
