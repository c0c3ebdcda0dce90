using R3;

namespace Offers;

/// <summary>The way to the shop, from its tab and from wherever the player lacks something. Its badge counts what can be taken for nothing.</summary>
sealed class ShopButton(
    MUI ui, QueuedUIMediator queue, FeatureGates gates, FreeGems freeGems, ManagerFreeChestController freeChests, ShopOfferController boosters, ClocksService clocks, TipController tips,
    Linker level)
    : IBottomTab, IShop, IQuestGuide, IManagerFinder
{
    public BottomPlace Place => BottomPlace.Shop;
    public Type Page => typeof(ShopScreen);
    public BottomTab Tab { get; private set; }
    public bool IsOpen => Gate.IsOpen;

    FeatureGate Gate => gates.Of("shop");

    public BottomTab Build(Kit kit)
    {
        Tab = kit.BottomTab(Icon.Shop, "shop").Behind(Gate);
        level.Own(Observable.Merge(clocks.Seconds.AsUnitObservable(), boosters.Changed, Gate.State.AsUnitObservable())
            .Subscribe(_ => Refresh()));
        return Tab;
    }

    void Refresh()
    {
        var hasChest = IsOpen && freeChests.IsFreeChestAvailable;
        Tab.Badge.Count = IsOpen ? (freeGems.IsAvailable ? 1 : 0) + (hasChest ? 1 : 0) + boosters.Unseen : 0;
        // The tab only shows the free chest once a lesson has explained it.
        Tab.Waiting = hasChest && PrefsManager.GetBool(ShopKeys.FreeChestLessonEnded) ? ChestLook.Wooden.Icon : null;
    }

    public void Show(ShopPlace place, string? way = null)
    {
        if (!IsOpen)
            return;
        // Lets the shop open at once, for the player has asked for it; a window in the way may only close after his visit.
        using var passing = queue.LetPass(typeof(ShopScreen));
        ui.GetWindow<ShopScreen>().Show(place, way);
    }

    /// <summary>Its chests hold everybody who works along the highway, but for the legends.</summary>
    public ManagerCardLead? LeadTo(ManagerCardConfig manager) =>
        IsOpen && manager is { ManagerContext: ManagerContext.Everywhere, Source: ManagerSource.Shop } ? new("manager_to_chests", () => Show(ShopPlace.Chests)) : null;

    public bool LeadsTo(QuestPlace place) => place is QuestPlace.Shop or QuestPlace.ProfitBoosters or QuestPlace.Chests;

    public void ShowGuide(Quest quest)
    {
        if (IsOpen)
            Show(quest.Place switch
            {
                QuestPlace.ProfitBoosters => ShopPlace.Boosters,
                QuestPlace.Chests => ShopPlace.Chests,
                _ => ShopPlace.Offers,
            });
        else
            tips.ShowTip(Gate.WhenItOpens(), Tab.Rect);
    }
}
