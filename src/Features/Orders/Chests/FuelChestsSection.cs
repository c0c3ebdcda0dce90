using R3;

namespace Features;

/// <summary>Fuel chests in the shop.</summary>
sealed class FuelChestsSection(OrdersActivator activator, FuelChests contents, LootBoxUIMediator chests, ClocksService clocks) : IShopSection
{
    const float Height = 430;

    readonly List<(OrderRecipeRarity Grade, Node Tile, Label Amount, KitButton Buy)> _wares = [];

    public ShopPlace Place => ShopPlace.Orders;
    public bool IsAvailable => activator.AreRecipesOpen && Enum.GetValues<OrderRecipeRarity>().Any(grade => contents.FindWare(grade) is not null);

    public KitButton BuyButtonOf(OrderRecipeRarity grade) => _wares.Find(ware => ware.Grade == grade).Buy;

    public Node Build(Kit kit)
    {
        _wares.Clear();
        var row = kit.Row(22).Fill(new(34, 96, 34, 26));
        foreach (var grade in Enum.GetValues<OrderRecipeRarity>())
        {
            var (look, amount) = (grade.GetLook(), kit.Value("", Letters.Outlined(64)).Sized(120, 80).At(Corner.TopLeft, 18, 150));
            var (name, buy) = (FuelChests.TypeOf(grade).GetBoxData(), kit.PriceButton(Look.Blue, Icon.Gem, "").Sized(330, 104).At(Corner.Bottom, 0, 14));
            var tile = kit.Surface(Surfaces.Tile(look.Tones, look.Dark, 36)).Sized(372, 308).With(
                kit.Icon(name.Look.Icon, 190).At(Corner.Top, 0, 34), kit.Icon(OrderPapers.Piece, 84).At(Corner.TopRight, -18, -18), amount, buy);
            tile.Explaining(name.Name);
            buy.Clicked += () => chests.Offer(contents.FindWare(grade)!).Detach();
            _wares.Add((grade, tile, amount, buy));
            row.With(tile);
        }
        var section = Node.Ui("fuel chests").Sized(IShopSection.Width, Height).With(
            Kit.Picture(Surfaces.Block(new(0x3FB0A0, 0x14605E), 42), 0, 0).Fill(),
            kit.Text("recipes_chests", Letters.Outlined(58, HeaderLook.Teal.Dark)).Sized(800, 76).At(Corner.Top, 0, -16), row);
        // A chest that was bought from the shelf above may make them cheaper.
        _wares[0].Buy.Own(clocks.Seconds.Subscribe(_ =>
        {
            if (section.IsActive)
                Refresh();
        }));
        return section;
    }

    public void Refresh()
    {
        foreach (var (grade, tile, amount, buy) in _wares)
        {
            var ware = contents.FindWare(grade);
            tile.ActiveSelf = ware is not null;
            amount.Text = ware is { Amount: > 1 } ? $"x{ware.Amount}" : "";
            buy.Look = ware is { IsGift: true } ? Look.Green : Look.Blue;
            buy.Node.All<Amount>().Single().ShowPrice(ware is null ? "" : ware.IsGift ? null : $"{chests.GetCost(ware)}");
        }
    }
}
