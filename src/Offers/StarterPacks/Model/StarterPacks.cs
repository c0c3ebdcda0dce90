using R3;

namespace Offers;

/// <summary>The first offer that a player meets, after his first visit to the shop.</summary>
public sealed class ComboPack(
    MRemoteConfig remote, FairClock clock, CollectionChoice collection, FeatureGates gates, IEnumerable<IShop> shops, QueuedEventsController queue, GameStats stats)
    : StarterPack(remote, clock, collection, "starter_pack", StarterPackKeys.Begun, StarterPackKeys.Unseen, StarterPackKeys.Sold)
{
    public override GameStartEventType Order => GameStartEventType.StarterPack;
    public override Observable<Unit> Moment => queue.EventCompleted.Where(over => over is ShopTutorial).AsUnitObservable();
    protected override string Title => "starter_pack_title";
    protected override bool CanBegin => gates.Of("starter-pack").IsOpen && shops.Any(shop => shop.IsOpen) && KnowsShop;

    /// <summary>On later levels, nobody is led there any more.</summary>
    bool KnowsShop => stats.LevelNumber > 0 || PrefsManager.GetBool(ShopKeys.LessonEnded);
}

/// <summary>The second pack, once the first is sold or over.</summary>
public sealed class ChestPack(MRemoteConfig remote, FairClock clock, CollectionChoice collection, ComboPack first)
    : StarterPack(remote, clock, collection, "chest_starter_pack", StarterPackKeys.ChestBegun, StarterPackKeys.ChestUnseen, StarterPackKeys.ChestSold)
{
    public override GameStartEventType Order => GameStartEventType.ChestStarterPack;
    protected override string Title => "chest_pack_title";
    protected override bool CanBegin => first.Expired;
}
