namespace LiveOps;

public sealed partial class OfferService
{
    public event Action<BundleState>? Bought;

    /// <summary>So many bundles of an offer were bought that there is a reward on top.</summary>
    public event Action<(OfferState Offer, IReward Reward)>? MilestoneReached;

    public event Action<StoreTransactionDto>? StoreTransactionAdded;
    public event Action<ClientTransactionDetailDto>? ClientTransactionDetailAdded;

    /// <summary>Counts a watched ad; true when the bundle is paid with it.</summary>
    public bool HandleAdWatched(BundleState bundle)
    {
        if (!bundle.CanWatchAd) return false;
        var isPaid = ++bundle.WatchedAds >= bundle.Bundle.Cost.Ad!.Count;
        if (isPaid) Complete(bundle, price: null);
        else states.Save();
        return isPaid;
    }

    /// <summary>
    /// Takes note of a bought bundle; true when its reward is due. Money counts however late it comes, but once, for the store
    /// may report a purchase twice. All else counts only while the bundle is on sale, for a finger may tap twice.
    /// </summary>
    public bool HandleBought(BundleState bundle, string? transactionId)
    {
        var price = bundle.Bundle.Cost.RealCurrency;
        var isDue = price?.BaseCost > 0 ? AddTransaction(price, bundle, transactionId) : bundle.CanBuy;
        if (isDue) Complete(bundle, price);
        return isDue;
    }

    /// <summary>Takes note of something bought in the store outside any offer.</summary>
    public bool HandleOldPurchase(string productId, float baseCost, string transactionId)
    {
        var price = CostItem.ForProduct(productId, baseCost);
        if (!AddTransaction(price, null, transactionId)) return false;
        Remember(null, price);
        SaveState();
        TryTrigger(TriggerType.Purchase, EventConstants.SystemExternalIds);
        return true;
    }

    void Complete(BundleState bundle, CostItem? price)
    {
        Remember(bundle, price);
        (bundle.BoughtCount, bundle.WatchedAds) = (bundle.BoughtCount + 1, 0);
        bundle.CooldownEnd = time.UtcNow + bundle.Bundle.Cooldown;
        var offer = bundle.OfferState;
        var milestone = offer.Offer.MilestoneRewards?.GetValueOrDefault(offer.BoughtCount);
        Bought.RaiseSafely(bundle);
        if (milestone != null) MilestoneReached.RaiseSafely((offer, milestone));
        if (offer.IsSoldOut) End(offer);
        SaveState();
        TryTrigger(TriggerType.Purchase, [offer.Group.EventExternalId]);
    }

    void Remember(BundleState? bundle, CostItem? price)
    {
        if (states.Container is not { } container) return;
        container.AllTimeBought.Add(bundle, price);
        if (bundle?.OfferState.EvtId is > 0 and var evtId)
        {
            if (!container.EventBought.TryGetValue(evtId, out var history)) container.EventBought[evtId] = history = new();
            history.Add(bundle, price);
        }
        (container.LastBoughtBundle, container.LastBoughtProduct) = (bundle, price);
    }

    bool AddTransaction(CostItem price, BundleState? bundle, string? transactionId)
    {
        if (string.IsNullOrEmpty(transactionId))
        {
            Log.Error("Invalid originalTransactionId. Value is null or empty.");
            return true;
        }
        if (backend.HasTransaction(transactionId)) return false;

        var transaction = new StoreTransactionDto
        {
            TransactionId = transactionId, CreatedDateTime = time.UtcNow, BaseCost = price.BaseCost,
        };
        states.Container?.LiveStoreTransactions.Add(transaction);
        StoreTransactionAdded.RaiseSafely(transaction);
        ClientTransactionDetailAdded.RaiseSafely(new()
        {
            TransactionId = transactionId,
            BaseCost = price.BaseCost,
            ProductId = price.ProductId,
            BundleId = bundle?.Id,
            OfferId = bundle?.OfferState.Id,
            OfferGroupId = bundle?.OfferState.Group.Id,
            EvtId = bundle?.OfferState.EvtId ?? 0,
        });
        return true;
    }
}
