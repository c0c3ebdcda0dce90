using Gallery;

namespace Offers;

sealed class ShopExhibits : IExhibits
{
    static readonly Kit Kit = new();

    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<ShopScreen>((page, level) =>
        {
            Stock(level);
            page.OpenByFade();
        });
        foreach (var place in new[] { ShopPlace.Gems, ShopPlace.Boosters, ShopPlace.Chests, ShopPlace.Bourbon, ShopPlace.Tickets })
            yield return new LevelExhibit("shop", $"shop-{place}".ToLowerInvariant(), level => ShowAlone(level, place));
        yield return WindowExhibit.Of<ShopScreen>((page, level) =>
        {
            Stock(level);
            page.Show(ShopPlace.Boosters);
        }, "shop-below");
        yield return WindowExhibit.Of<ShopScreen>((page, level) =>
        {
            Stock(level);
            foreach (var gate in new[] { "vip", "gem-pass" })
                level.Get<FeatureGates>().Of(gate).Open();
            // After its lesson, the free chest is shown on the shop's tab.
            PrefsManager.SetBool(ShopKeys.FreeChestLessonEnded, true);
            level.Get<BourbonOffer>().Begin();
            level.Get<ComboPack>().Begin();
            level.Get<ChestPack>().Begin();
            page.OpenByFade();
        }, "shop-with-offers");
    }

    /// <summary>Opens everything that the shop can sell, and gives the player some of it already.</summary>
    static void Stock(Scope level)
    {
        foreach (var gate in new[] { "shop", "crew", "crew-chests", "vault" })
            level.Get<FeatureGates>().Of(gate).Open();
        foreach (var (currency, amount) in new[]
        {
            (RewardId.CurrencyGem, 1250), (RewardId.CurrencyBourbon, 2480), (RewardId.CurrencyHammer, 64), (RewardId.CurrencyAdTicket, 12),
        })
            level.Get<GameStats>().Get(currency).SetAtLeast(amount);
        level.Get<ShopOfferController>().AddOffer(OfferMultiplierType.x2_10, 2, ("gift", "gift"));
    }

    static void ShowAlone(Scope level, ShopPlace place)
    {
        Stock(level);
        // Discounts need earlier purchases.
        foreach (var kind in new[] { DiscountsPurchasesType.Boosters, DiscountsPurchasesType.Chests })
            for (var purchase = 0; purchase < 15; purchase++)
                level.Get<DiscountsPurchasesService>().IncrementPurchasesCount(kind);
        var section = level.All<IShopSection>().First(section => section.Place == place);
        level.Get<MUI>().Overlay.Add(Kit.Surface(StoreWalls.Planks).Fill().With(section.Build(Kit).At(Corner.Center)));
        section.Refresh();
    }
}
