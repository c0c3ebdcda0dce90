using LiveOps;
using R3;

namespace Game;

/// <summary>
/// The backend's offers, as far as the player can be shown them and given all that is in them. What he buys reaches the save together
/// with its goods, however he pays and however late.
/// </summary>
public sealed class OffersService(
    LiveOpsService liveOps, IEnumerable<IOfferController> controllers, RewardService rewards, MIAPManager store, Lazy<MIAPRewardProvider> purchases, GameStats stats,
    Linker level) : ISeller
{
    public const string Source = "live_ops_offer";

    readonly Dictionary<int, bool> _isSound = [];
    readonly Subject<Unit> _changed = new();
    readonly Subject<BundleState> _bought = new();
    bool _isAwake;

    string ISeller.Name => Source;

    /// <summary>The backend has said what there is.</summary>
    public bool IsReady => liveOps.IsActive;

    /// <summary>An offer has come or gone, or something of it was bought.</summary>
    public Observable<Unit> Changed => _changed;
    public Observable<BundleState> Bought => _bought;

    /// <summary>Those that somebody can show. The one that ends first comes first.</summary>
    public IReadOnlyList<OfferState> Running =>
        [.. Client?.GetActiveOffers().Where(offer => ControllerOf(offer) is not null && IsSound(offer)).OrderBy(offer => offer.EndTime) ?? Enumerable.Empty<OfferState>()];

    OfferService? Client => liveOps.IsActive ? liveOps.Provider.Offer : null;

    public void OnAwake()
    {
        _isAwake = true;
        if (liveOps.IsActive)
            Follow(liveOps.Provider.Offer);
        level.Own(liveOps.Initialized.Subscribe(client => Follow(client.Offer)));
    }

    public IOfferController? ControllerOf(OfferState offer) => ControllerOf(offer.Offer, offer.Group);

    /// <summary>Who would show an offer that hasn't begun yet.</summary>
    public IOfferController? ControllerOf(Offer offer, OfferGroup group) => controllers.FirstOrDefault(controller => controller.Shows(offer, group));

    /// <summary>Exactly what the card says: no booster makes more of it, and no level less.</summary>
    public static Reward[] GetRewards(BundleState bundle) => Give(bundle.Bundle.Reward, bundle.OfferState);

    /// <summary>For a bundle that costs money.</summary>
    public Deal GetDeal(BundleState bundle) => new(bundle.Bundle.Cost.RealCurrency?.ProductId ?? "", Source)
    {
        Seller = Source, Offer = bundle.OfferState.Id, Title = ControllerOf(bundle.OfferState)?.GetTitle(bundle.OfferState) ?? "", Bundle = bundle.Id,
        Rewards = GetRewards(bundle), Details = $"{bundle.OfferState.StartTime.Ticks}",
    };

    /// <summary>Takes a bundle that is free, or costs gems. False when it can't be had, or the gems don't suffice.</summary>
    public bool TryBuy(BundleState bundle, params IReadOnlyList<Node> from)
    {
        var (gems, price) = (stats.Get(RewardId.CurrencyGem), bundle.Bundle.Cost.Gem?.Count ?? 0);
        if (bundle.Bundle.Cost.RealCurrency is not null || gems.CurrentAmount < price)
            return false;
        return TryHandOver(bundle, from, offers =>
        {
            if (!offers.HandleBought(bundle, null))
                return false;
            if (price > 0)
                gems.Spend(price, new("offer", Source, bundle.Id));
            return true;
        });
    }

    /// <summary>One of the commercials that a bundle costs has been watched. The last one pays.</summary>
    public void HandleAdWatched(BundleState bundle, params IReadOnlyList<Node> from) => TryHandOver(bundle, from, offers => offers.HandleAdWatched(bundle));

    public void OnPopupShown(OfferState offer) => Client?.HandlePopupShown(offer);

    /// <summary>A payment may come long after its offer has ended. It still counts for that run of the offer, and for no later one.</summary>
    bool ISeller.OnSold(Purchase purchase)
    {
        if (Client is not { } offers)
            return false;
        var deal = purchase.Deal;
        if (offers.FindRun(deal.Offer, new(long.Parse(deal.Details)))?.BundleStates.Find(bundle => bundle.Id == deal.Bundle) is { } bundle)
        {
            if (offers.HandleBought(bundle, purchase.TransactionId))
                HandOverMilestone(bundle.OfferState);
        }
        else if (store.Find(deal.ProductId) is { } product)
            offers.HandleOldPurchase(product.Id, product.Cents / 100f, purchase.TransactionId);
        return true;
    }

    void Follow(OfferService offers)
    {
        Follow<OfferState>(on => offers.OfferTriggered += on, off => offers.OfferTriggered -= off);
        Follow<OfferState>(on => offers.Expired += on, off => offers.Expired -= off);
        level.Own(Observable.FromEvent<BundleState>(on => offers.Bought += on, off => offers.Bought -= off).Subscribe(bundle =>
        {
            _bought.OnNext(bundle);
            _changed.OnNext(default);
        }));
        _changed.OnNext(default);

        void Follow<T>(Action<Action<T>> on, Action<Action<T>> off) => level.Own(Observable.FromEvent(on, off).Subscribe(_ => _changed.OnNext(default)));
    }

    bool TryHandOver(BundleState bundle, IReadOnlyList<Node> from, Func<OfferService, bool> tryPay)
    {
        if (Client is not { } offers)
            return false;
        return PrefsManager.Together(() =>
        {
            var goods = GetRewards(bundle);
            if (bundle.Bundle.Cost.Gem is not null)
                goods = [.. goods.Select(reward => reward.AsBought())];
            if (!tryPay(offers))
                return false;
            HandOver(goods, from);
            HandOverMilestone(bundle.OfferState);
            return true;
        });
    }

    void HandOver(Reward[] goods, IReadOnlyList<Node> from)
    {
        rewards.Promise(goods);
        rewards.ApplyRewardsSimultaneously(goods, index => from.ElementAtOrDefault(index) ?? from.LastOrDefault(), addToCache: false).Detach();
    }

    /// <summary>Promises a milestone's reward together with the purchase that reaches it, and shows it after that. During a start it isn't shown apart.</summary>
    void HandOverMilestone(OfferState offer)
    {
        Reward[] goods = [.. Give(offer.Milestone, offer).Select(reward => reward.AsBought())];
        rewards.Promise(goods);
        if (_isAwake)
            ShowLast(goods).Detach();
    }

    async Task ShowLast(Reward[] goods)
    {
        await Wait.NextFrame(level.Token);
        await Wait.Until(() => !purchases.Value.IsBusy, level.Token);
        await rewards.ApplyRewardsSimultaneously(goods, _ => null, addToCache: false);
    }

    /// <summary>The store sells each bundle, and the game gives all that is in it.</summary>
    bool IsSound(OfferState offer)
    {
        if (_isSound.TryGetValue(offer.IdHash, out var isSound))
            return isSound;
        return _isSound[offer.IdHash] = offer.Offer.Bundles.All(bundle =>
            (bundle.Cost.RealCurrency is not { ProductId: var product } || store.Find(product ?? "") is not null)
            && ParseRewardService.ParseIReward(bundle.Reward, RewardSource.None) is { Count: > 0 } goods
            && goods.Count == bundle.Reward!.Items!.Count && !goods.Any(rewards.IsRewardBlocked));
    }

    static Reward[] Give(IReward? reward, OfferState offer)
    {
        var goods = from item in ParseRewardService.ParseIReward(reward, new(offer.Id))
                    select item.Type.IsMoney ? item : Reward.CreateFixedAmount(item.ID, item.Type, item.GetRawAmount().GetValue(), item.Source);
        return RewardWorth.Current is { Collection: var collection } ? goods.For(collection) : [.. goods];
    }
}
