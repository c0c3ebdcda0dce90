using R3;

namespace Offers;

/// <summary>Chests with managers in them: one is free each day, the others cost gems.</summary>
sealed class ChestsSection(
    LootBoxUIMediator chests, ManagerFreeChestController freeChests, AdTerms terms, ClocksService clocks) : IShopSection
{
    const float Height = 404, Top = 82;

    /// <summary>Below the buttons, for the old prices that hang there.</summary>
    const float Foot = 56;

    static readonly (LootBoxPurchaseInfo Ware, RarityLook Look, Trinket Chest)[] Wares =
    [
        (new(LootBoxType.common), RarityLook.Common, Closed(ChestModel.Wooden)), (new(LootBoxType.rare, 80), RarityLook.Rare, Closed(ChestModel.Blue)),
        (new(LootBoxType.epic, 250), RarityLook.Epic, Closed(ChestModel.Violet)), (new(LootBoxType.Legendary, 600), RarityLook.Legendary, Closed(ChestModel.Red)),
    ];

    readonly List<(LootBoxPurchaseInfo Ware, KitButton Button, Badge Badge, DiscountsView Old)> _slots = [];

    public ShopPlace Place => ShopPlace.Chests;
    public bool IsAvailable => freeChests.IsUnlocked;
    public bool HasGift => freeChests.IsFreeChestAvailable;

    /// <summary>The button of the chest that is free once a day.</summary>
    public Node FreeButton => _slots[0].Button.Node;

    public Node Build(Kit kit)
    {
        _slots.Clear();
        var section = Node.Ui("chests").Sized(IShopSection.Width, Top + Height + Foot).With(
            kit.EnamelSign("shop_chests").At(Corner.Top), kit.ShelfOf(Height, [.. Wares.Select(ware => Niche(kit, ware.Ware, ware.Look, ware.Chest))]).At(Corner.Bottom, 0, Foot));
        _slots[0].Button.Own(clocks.Seconds.Subscribe(_ =>
        {
            if (section.IsActive)
                Refresh();
        }));
        return section;
    }

    public void Refresh()
    {
        ManagerFreeChestController.TryGrantFirstOnboardingChest();
        var (free, forAds, untilMidnight) = freeChests.GetChestAvailability();
        foreach (var (ware, button, badge, old) in _slots)
        {
            var cost = chests.GetCost(ware);
            (button.Look, button.Node.All<Amount>().Single().Icon, button.Text) =
                cost > 0 ? (Look.Blue, Icon.Gem, $"{cost}")
                : free > 0 ? (Look.Green, Icon.Gift, "free")
                : forAds > 0 ? (Look.Green, terms.PictureOf(RewardedPlacement.FreeChest), $"{forAds}/{ManagerFreeChestController.MaxAdChestsAmount}")
                : (Look.Disabled, Icon.Clock, untilMidnight.FormatTimeEV4Max2());
            badge.Count = cost == 0 ? free : 0;
            old.Show(chests.GetFullCost(ware), cost);
        }
    }

    static Trinket Closed(ChestModel chest) => new(chest.Name, chest.BuildClosed, 20, 18) { Stands = true, Lighting = ChestModel.Light };

    Node Niche(Kit kit, LootBoxPurchaseInfo ware, RarityLook look, Trinket chest)
    {
        const float width = (IShopSection.Width - 3 * Kit.Gap) / 4;
        var (button, badge, old) = (kit.PriceButton(Look.Blue, Icon.Gem, ""),
            kit.Badge().At(Corner.TopRight, Corner.Center, 2, 4), kit.OldPrice(32).At(Corner.BottomRight, Corner.Center, -14, -4).Free());
        _slots.Add((ware, button, badge, old));
        button.Clicked += () => Offer(ware).Detach();
        var niche = kit.Niche(chest, 226, look, ware.Type.GetBoxData().Name, button.With(badge, old), width: width, height: Height);
        var tap = kit.TapArea().Fill(new(0, 0, 0, 110));
        tap.Clicked += button.Click;
        return niche.With(tap);
    }

    async Task Offer(LootBoxPurchaseInfo ware)
    {
        await chests.Offer(ware);
        Refresh();
    }
}
