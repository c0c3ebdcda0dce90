using Features;

namespace Gallery;

/// <summary>The car park in the middle of a collector's life, at its beginning, and its shelf in the shop.</summary>
sealed class AutoparkExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<AutoparkInventoryScreen>((screen, level) => With(level, found: 9, screen.OpenByFade));
        yield return WindowExhibit.Of<AutoparkInventoryScreen>((screen, level) => With(level, found: 1, screen.OpenByFade), "autopark-first-car");
        yield return WindowExhibit.Of<LostAndFoundPopup>();
        yield return WindowExhibit.Of<Offers.ShopScreen>((shop, level) => With(level, found: 9, () =>
        {
            level.Get<GameStats>().Get(RewardId.CurrencyGem).SetAtLeast(1250);
            shop.Show(ShopPlace.Cars);
        }), "shop-cars");
        yield return WindowExhibit.Of<AutoparkInfoPopup>((popup, level) => With(level, found: 9, popup.OpenByFade));
        yield return WindowExhibit.Of<CarChestBuyPopup>((popup, level) => With(level, found: 9, popup.OpenByFade));
        yield return WindowExhibit.Of<CarChestChancesPopup>((popup, level) => With(level, found: 9, popup.OpenByFade));
    }

    /// <summary>Opens something for a player who has found so many cars. There are missing ones of every rarity.</summary>
    static void With(Engine.Scope level, int found, Action open)
    {
        level.Get<CollectionChoice>().Decide(CollectionKind.Cars);
        var (inventory, onboarding) = (level.Get<AutoparkInventory>(), level.Get<AutoparkOnboarding>());
        onboarding.Reach(AutoparkOnboardingStep.UpgradePassed);
        var parts = level.Get<GameStats>().Get(RewardId.CurrencyAutoparkParts);
        string[] order = ["rusty_67", "high_roller", "growler", "sirenator", "burnie", "strongbox", "trailbrick_4x4", "pappy", "haulgator"];
        foreach (var (place, id) in order.Take(found).Index())
        {
            var car = inventory[id];
            inventory.Add(car);
            parts.SetAtLeast(100_000);
            inventory.Upgrade(car, 1 + place * 5 % 9);
            if (place != 2)
                inventory.MarkSeen(car);
        }
        parts.Nullify();
        parts.Add(240);
        open();
    }
}
