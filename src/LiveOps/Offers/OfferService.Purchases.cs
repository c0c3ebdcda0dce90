namespace LiveOps;

public sealed partial class OfferService
{
    /// <summary>No payment takes longer.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromDays(90);

    /// <summary>How many payments are remembered. The store asks again only for the latest.</summary>
    const int MostCounted = 100;

    public event Action<BundleState>? Bought;

    public event Action<StoreTransactionDto>? StoreTransactionAdded;
    public event Action<ClientTransactionDetailDto>? ClientTransactionDetailAdded;

    /// <summary>Counts a watched ad; true when the bundle is paid with it.</summary>
    public bool HandleAdWatched(BundleState bundle)
    {
        if (!bundle.CanWatchAd)
            return false;
        var isPaid = ++bundle.WatchedAds >= bundle.Bundle.Cost.Ad!.Count;
        if (isPaid)
            Complete(bundle, price: null);
        else
            states.Save();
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
        if (isDue)
            Complete(bundle, price);
        return isDue;
    }

    /// <summary>Takes note of something bought in the store outside any offer.</summary>
    public bool HandleOldPurchase(string productId, float baseCost, string transactionId)
    {
        var price = CostItem.ForProduct(productId, baseCost);
        // Another machine of the player's may have told of it.
        if (backend.HasTransaction(transactionId) || !AddTransaction(price, null, transactionId))
            return false;
        Remember(null, price);
        SaveState();
        TryTrigger(TriggerType.Purchase, EventConstants.SystemExternalIds);
        return true;
    }

    /// <summary>A certain run of an offer, also when it is over.</summary>
    public OfferState? FindRun(string offerId, DateTime startTime) =>
        GetActiveOffers().Concat(states.Container?.EndedOffers ?? []).FirstOrDefault(state => state.Id == offerId && state.StartTime == startTime);

    void Complete(BundleState bundle, CostItem? price)
    {
        Remember(bundle, price);
        (bundle.BoughtCount, bundle.WatchedAds) = (bundle.BoughtCount + 1, 0);
        bundle.CooldownEnd = time.UtcNow + bundle.Bundle.Cooldown;
        var offer = bundle.OfferState;
        Bought.RaiseSafely(bundle);
        if (offer.IsSoldOut)
            End(offer);
        SaveState();
        TryTrigger(TriggerType.Purchase, [offer.Group.EventExternalId]);
    }

    void Remember(BundleState? bundle, CostItem? price)
    {
        if (states.Container is not { } container)
            return;
        container.AllTimeBought.Add(bundle, price);
        if (bundle?.OfferState.EvtId is > 0 and var evtId)
        {
            if (!container.EventBought.TryGetValue(evtId, out var history))
                container.EventBought[evtId] = history = new();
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
        if (states.Container?.CountedTransactions is { } counted)
        {
            if (counted.Contains(transactionId))
                return false;
            counted.Add(transactionId);
            counted.RemoveRange(0, Math.Max(0, counted.Count - MostCounted));
        }
        // The backend knows the purchase, so only the save has lost it.
        if (backend.HasTransaction(transactionId))
            return true;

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
