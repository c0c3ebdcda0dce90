namespace Features;

/// <summary>The shelf full of reagents in the shop's window, as long as it is on offer.</summary>
sealed class DeficitOfferBanner(DeficitOffer offer, Portraits portraits, MUI ui) : IShopSection
{
    public ShopPlace Place => ShopPlace.Offers;
    public bool IsAvailable => offer.Deal is not null;
    public TimeSpan? TimeLeft => offer.TimeLeft;

    public Node Build(Kit kit)
    {
        var shelf = Node.Ui("reagents").Fill();
        foreach (var (place, item) in Reagents.All.Index())
            shelf.Add(kit.Icon(portraits.Of(item.GetModel()), place % 2 == 0 ? 250 : 230).At(Corner.BottomLeft, 6 + 84 * place, place % 2 == 0 ? 6 : 130));
        return kit.Banner(RarityLook.Rare, shelf, "orders_deficit_title", "orders_deficit_banner", kit.BannerButton<DeficitOfferPopup>(ui));
    }

    public void Refresh() { }
}
