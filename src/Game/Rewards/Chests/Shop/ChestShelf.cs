using R3;

namespace Game;

/// <summary>The three chests in the head of the crew's page: the free one, and two for gems.</summary>
sealed class ChestShelf(
    LootBoxUIMediator shop, ManagerFreeChestController freeChests, AdTerms terms, ClocksService clocks, TipController tips) : ICrewShelf
{
    static readonly LootBoxPurchaseInfo[] PurchaseInfos = [new(LootBoxType.common), new(LootBoxType.rare, 80), new(LootBoxType.epic, 250)];

    const float SlotWidth = (ICrewShelf.Width - 2 * Kit.Gap) / 3, BadgeSize = 58;

    readonly List<(LootBoxPurchaseInfo Ware, KitButton Button, Badge Badge)> _slots = [];
    readonly List<(Node Slot, Node[] Compartment, ModelView Chest)> _places = [];

    public Observable<int> Gifts =>
        clocks.Seconds.Prepend(default(DateTime)).Select(_ => freeChests.IsFreeChestAvailable ? 1 : 0).DistinctUntilChanged();

    public bool StandsOnBench
    {
        set
        {
            foreach (var ((slot, compartment, chest), (_, button, badge)) in _places.Zip(_slots))
            {
                slot.Sized(SlotWidth, value ? 560 : ICrewShelf.Height);
                foreach (var part in compartment)
                    part.ActiveSelf = !value;
                chest.At(Corner.Top, 0, value ? -96 : -16).Rect.LocalScale = new(value ? 1.43f : 1);
                button.Sized(value ? 350 : 310, value ? 118 : 110);
                badge.At(value ? Corner.BottomRight : Corner.TopRight, Corner.Center, value ? -30 : -BadgeSize * .3f, value ? 112 : -BadgeSize * .3f);
            }
        }
    }

    public Node Build(Kit kit)
    {
        _slots.Clear();
        _places.Clear();
        var shelf = kit.Row([.. PurchaseInfos.Select(ware => Slot(kit, ware))]);
        shelf.Own(clocks.Seconds.Where(_ => shelf.Node.IsActive).Subscribe(_ => Refresh()));
        shelf.Node.Add(new WhenShown(Refresh));
        return shelf;
    }

    Node Slot(Kit kit, LootBoxPurchaseInfo ware)
    {
        var (button, badge, tap) = (kit.PriceButton(Look.Blue, Icon.Gem, ""), kit.Badge(size: BadgeSize), kit.TapArea().Fill());
        _slots.Add((ware, button, badge));
        tap.Clicked += button.Click;
        button.Clicked += () => Offer(ware, button).Detach();
        var (panel, rays) = (kit.Surface(Surfaces.Panel(new(0x7FB2FF, 0x4A7FE8), 40, 0x1F3F9C, 5.5f, shadow: false)).Fill(new(0, 0, 0, 20)),
            kit.Icon(Surfaces.Rays(0xCFE2FF, 280), 280).At(Corner.Top, 0, 10));
        var chest = kit.ClosedChest(ware.Type.GetBoxData().Look.Model, 230).At(Corner.Top, 0, -16);
        var slot = Node.Ui(ware.Type.ToString()).Sized(SlotWidth, ICrewShelf.Height).With(panel, rays, chest, tap, button.Sized(310, 110).At(Corner.Bottom), badge);
        _places.Add((slot, [panel.Node, rays.Node], chest));
        return slot;
    }

    async Task Offer(LootBoxPurchaseInfo ware, KitButton button)
    {
        if (!freeChests.IsUnlocked)
        {
            tips.ShowTip("chest_shelf_locked", button.Rect, TipDirection.Down);
            return;
        }
        await shop.Offer(ware);
        Refresh();
    }

    void Refresh()
    {
        if (freeChests.IsUnlocked)
            ManagerFreeChestController.TryGrantFirstOnboardingChest();
        var (free, forAds, untilMidnight) = freeChests.GetChestAvailability();
        foreach (var (ware, button, badge) in _slots)
        {
            var cost = shop.GetCost(ware);
            (button.Look, button.Node.All<Amount>().Single().Icon, button.Text) = !freeChests.IsUnlocked ? (Look.Disabled, Icon.Lock, cost > 0 ? $"{cost:N0}" : "free")
                : cost > 0 ? (Look.Blue, Icon.Gem, $"{cost:N0}")
                : free > 0 ? (Look.Green, Icon.Gift, "free")
                : forAds > 0 ? (Look.Green, terms.PictureOf(RewardedPlacement.FreeChest), $"{forAds}/{ManagerFreeChestController.MaxAdChestsAmount}")
                : (Look.Disabled, Icon.Clock, untilMidnight.FormatTimeEV4Max2());
            badge.Count = freeChests.IsUnlocked && cost == 0 ? free : 0;
        }
    }

    sealed class WhenShown(Action refresh) : Component
    {
        protected override void OnEnable() => refresh();
    }
}
