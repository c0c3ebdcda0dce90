namespace Shared;

static class LimitedOfferParts
{
    /// <summary>The button that sells one deal of an offer.</summary>
    /// <param name="from">Where the goods fly from, in their order.</param>
    public static Node Sell(this Kit kit, Deal deal, params IReadOnlyList<Node> from)
    {
        var price = kit.PurchaseButton(Look.Green);
        price.Offer(deal, from);
        return price.Node;
    }

    /// <summary>A text in place of the price, once something is sold.</summary>
    public static Node Sold(this Kit kit, string text, float size = 50) => Node.Ui("sold").With(kit.Text(text, Letters.Outlined(size)).Fill(new(20, 0, 20, 0)));

    /// <summary>Shows the offer in the shop's window as long as it is on sale.</summary>
    /// <param name="sells">When it can be bought right there; without this, never.</param>
    public static ScopeBuilder OfferBanner<TOffer, TWindow>(this ScopeBuilder services, RarityLook look, string title, Func<Kit, Node> art, Func<TOffer, bool>? sells = null)
        where TOffer : LimitedOffer where TWindow : LimitedOfferWindow<TOffer> =>
        services.Single<IShopSection>(level => new LimitedOfferBanner(
            level.Get<TOffer>(), () => sells?.Invoke(level.Get<TOffer>()) == true, look, title, art, kit => kit.BannerButton<TWindow>(level.Get<MUI>()),
            level.Get<MIAPRewardProvider>(), level.Get<ClocksService>(), level.Get<Linker>()));
}
