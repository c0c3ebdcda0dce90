using R3;

namespace Game;

/// <summary>Sells products for real money. The goods come through <see cref="MIAPRewardProvider"/>.</summary>
/// <param name="processors">Other ways to pay; the store takes what none of them accepts.</param>
public sealed class MIAPManager(
    TestStore store, IEnumerable<IPaymentProcessor> processors, DealBook deals, MRemoteConfig remote, MAnalytics analytics, FairClock time,
    Linker run)
{
    readonly IPaymentProcessor[] _processors = [.. processors, store];
    readonly HashSet<(string, string, string, string)> _selling = [];

    /// <summary>The store is there and open.</summary>
    public bool IsInitialized => remote.GetBooleanValue(RemoteConfigNames.StoreIsOpen);

    internal Observable<Purchase> Paid => _processors.Select(processor => processor.Paid).Merge().Select(Recognise);

    internal Purchase[] Unconfirmed => [.. _processors.SelectMany(processor => processor.Unconfirmed).Select(Recognise)];

    /// <summary>The product, if it can be bought.</summary>
    public StoreProduct? CheckForFetched(string productId) => IsInitialized ? Find(productId) : null;

    /// <summary>The product, even if the store has closed since it was paid for.</summary>
    internal StoreProduct? Find(string productId) => StoreProduct.All.GetValueOrDefault(productId);

    /// <summary>It is being sold right now, or its payment is on its way.</summary>
    public bool IsPurchaseInProgress(Deal deal) =>
        _selling.Contains(deal.Thing) || deals.TransactionsOf(deal).Any(IsExpected);

    public async Task<PurchaseResult> BuyProductAsync(Deal deal)
    {
        if (CheckForFetched(deal.ProductId) is not { } product || IsPurchaseInProgress(deal))
            return PurchaseResult.Unavailable;
        deal = deal with { Rewards = [.. GoodsOf(deal).Select(reward => reward.AsRead())] };
        var sale = new Sale($"{Guid.NewGuid()}", product, deal.Rewards) { Deal = deal };
        _selling.Add(deal.Thing);
        try
        {
            analytics.OnIAPInteraction(deal.Source, "Buy", product, deal.Offer, deal.Reported);
            var result = deals.TryOpen(sale.TransactionId, deal, IsExpected)
                ? await _processors.First(processor => processor.Accepts(product)).Sell(sale, run.Token)
                : PurchaseResult.Refused;
            if (result is not (PurchaseResult.Bought or PurchaseResult.Pending))
                deals.Close(sale.TransactionId);
            return result;
        }
        finally
        {
            _selling.Remove(deal.Thing);
        }
    }

    /// <summary>Gives back what the player owns for good, and what still runs. False when there is nothing.</summary>
    public bool RestorePurchases() =>
        store.Restore(purchase => Find(purchase.ProductId) is { } product && (product.IsLasting || product.GetDaysLeft(purchase, time) > 0)) > 0;

    /// <summary>The player has had one more day of a product that pays for some. That day is never given back.</summary>
    public void UseDay(string productId)
    {
        if (Find(productId) is { } product)
            store.UseDay(product);
    }

    internal IReadOnlyList<Reward> GoodsOf(Purchase purchase) =>
        purchase.Origin == PurchaseOrigin.Restored && Find(purchase.ProductId) is { } product
            ? Sold(product.Rewards.Select(reward => reward.ToReward(new Dictionary<string, int>
                { [StoreProduct.DaysLeft] = product.GetDaysLeft(purchase, time) })))
            : GoodsOf(purchase.Deal);

    internal IReadOnlyList<Reward> GoodsOf(Deal deal) =>
        Sold(deal.Seller.Length > 0 || deal.Rewards is not [] ? deal.Rewards : Find(deal.ProductId)?.Rewards.Select(reward => reward.ToReward()) ?? []);

    static IReadOnlyList<Reward> Sold(IEnumerable<Reward> goods) => [.. goods.Select(reward => reward.AsBought())];

    /// <summary>Its payment is on its way.</summary>
    internal bool IsExpected(string transactionId) => _processors.Any(processor => processor.Expects(transactionId));

    /// <summary>The goods are in the save.</summary>
    internal void Confirm(string transactionId)
    {
        foreach (var processor in _processors)
            processor.Confirm(transactionId);
    }

    Purchase Recognise(Purchase purchase) => deals.Find(purchase.TransactionId) is { } deal ? purchase with { Deal = deal } : purchase;
}
