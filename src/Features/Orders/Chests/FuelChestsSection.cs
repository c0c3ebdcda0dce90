namespace Features;

/// <summary>Fuel chests in the shop.</summary>
sealed class FuelChestsSection(OrdersActivator activator, FuelChests contents, LootBoxUIMediator chests) : IShopSection
{
    const float Height = 430;

    readonly List<(OrderRecipeRarity Grade, Node Tile, KitButton Buy)> _wares = [];

    public ShopPlace Place => ShopPlace.Orders;
    public bool IsAvailable => activator.AreRecipesOpen && Enum.GetValues<OrderRecipeRarity>().Any(contents.IsWorthwhile);

    public Node Build(Kit kit)
    {
        _wares.Clear();
        var row = kit.Row(22).Fill(new(34, 96, 34, 26));
        foreach (var grade in Enum.GetValues<OrderRecipeRarity>())
        {
            var (ware, look) = (contents.GetWare(grade), grade.GetLook());
            var (name, buy) = (ware.Type.GetBoxData(), kit.PriceButton(Look.Blue, Icon.Gem, "").Sized(330, 104).At(Corner.Bottom, 0, 14));
            var tile = kit.Surface(Surfaces.Tile(look.Tones, look.Dark, 36)).Sized(372, 308).With(
                kit.Icon(name.Look.Icon, 190).At(Corner.Top, 0, 34), kit.Icon(OrderPapers.Piece, 84).At(Corner.TopRight, -18, -18), buy);
            tile.Explaining(name.Name);
            buy.Clicked += () => chests.Offer(ware).Detach();
            _wares.Add((grade, tile, buy));
            row.With(tile);
        }
        return Node.Ui("fuel chests").Sized(IShopSection.Width, Height).With(
            Kit.Picture(Surfaces.Block(new(0x3FB0A0, 0x14605E), 42), 0, 0).Fill(),
            kit.Text("recipes_chests", Letters.Outlined(58, HeaderLook.Teal.Dark)).Sized(800, 76).At(Corner.Top, 0, -16), row);
    }

    public void Refresh()
    {
        foreach (var (grade, tile, buy) in _wares)
        {
            tile.ActiveSelf = contents.IsWorthwhile(grade);
            buy.Text = $"{chests.GetCost(contents.GetWare(grade))}";
        }
    }
}
