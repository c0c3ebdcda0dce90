namespace Features;

/// <summary>The shelf of the collection in the shop: parts in three sizes, and boxes with cars.</summary>
sealed class CarsSection(AutoparkBalance balance, AutoparkOnboarding onboarding, CollectionChoice choice, CarChestSale sale) : IShopSection
{
    const float Height = 826, TileHeight = 330;

    static readonly Trinket[] Parts = [CarWares.Gears, CarWares.GearBucket, CarWares.GearCrate];

    public ShopPlace Place => ShopPlace.Cars;
    public bool IsAvailable => choice.IsCars && onboarding.AreOffersOpened;

    public Node Build(Kit kit)
    {
        var parts = kit.Row(22, [.. balance.PartsPacks.Select(pack => PartsTile(kit, pack))]).Sized(IShopSection.Width - 68, TileHeight).At(Corner.Top, 0, -100);
        var chests = kit.Row(22, ChestTile(kit, 1, balance.ChestPrice, 200), ChestTile(kit, balance.ChestBundleAmount, balance.ChestBundlePrice, 230))
            .Sized(IShopSection.Width - 68, TileHeight).At(Corner.Bottom, 0, 30);
        return Node.Ui("cars").Sized(IShopSection.Width, Height).With(
            Kit.Picture(Surfaces.Block(new(0xC86AD8, 0x5A2A9A), 42), 0, 0).Fill(),
            kit.Text("autopark_title", Letters.Outlined(58, 0x3A1470)).Sized(800, 76).At(Corner.Top, 0, -16), parts, chests);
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

    Node ChestTile(Kit kit, int amount, int price, float size)
    {
        var buy = kit.PriceButton(Look.Blue, Icon.Gem, $"{price}").Sized(300, 104);
        var info = kit.RoundButton(Icon.Info, 74);
        var picture = kit.Photo(CarWares.Chest, size);
        var tile = kit.Surface(Surfaces.Tile(RarityLook.Legendary.Tones, RarityLook.Legendary.Dark, 36)).Sized(571, TileHeight).With(
            picture.At(Corner.Left, 34, 6), kit.Text("autopark_chest", Letters.Outlined(44, RarityLook.Legendary.Dark)).Sized(300, 56).At(Corner.TopRight, -22, -26),
            kit.Value($"x{amount}", Letters.Outlined(70, RarityLook.Legendary.Dark)).Sized(300, 80).At(Corner.Right, -22, 28),
            buy.At(Corner.BottomRight, -22, 20), info.At(Corner.TopLeft, 10, -8));
        buy.Clicked += () => sale.Buy(amount, picture.Node).Detach();
        info.Clicked += sale.ShowChances;
        return tile;
    }
}
