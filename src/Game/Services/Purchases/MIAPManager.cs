using Engine;
using R3;

namespace Game;

/// <summary>Sells products for real money. The goods come through <see cref="MIAPRewardProvider"/>.</summary>
/// <param name="processors">Other ways to pay; the store takes what none of them accepts.</param>
public sealed class MIAPManager(TestStore store, IEnumerable<IPaymentProcessor> processors, MRemoteConfig remote, MAnalytics analytics, Linker run)
{
    readonly IPaymentProcessor[] _processors = [.. processors, store];
    readonly Dictionary<string, StoreProduct> _products = LoadProducts();
    readonly HashSet<string> _selling = [];

    /// <summary>The store is there and open.</summary>
    public bool IsInitialized => remote.GetBooleanValue(RemoteConfigNames.StoreIsOpen);

    internal Observable<Purchase> Paid => _processors.Select(processor => processor.Paid).Merge();

    internal Purchase[] Unconfirmed => [.. _processors.SelectMany(processor => processor.Unconfirmed)];

    /// <summary>The product, if it can be bought.</summary>
    public StoreProduct? CheckForFetched(string productId) => IsInitialized ? Find(productId) : null;

    /// <summary>The product, even if the store has closed since it was paid for.</summary>
    internal StoreProduct? Find(string productId) => _products.GetValueOrDefault(productId);

    /// <summary>It is being sold right now, or its payment is on its way.</summary>
    public bool IsPurchaseInProgress(string productId) => _selling.Contains(productId) || _processors.Any(processor => processor.Expects(productId));

    /// <summary>The player owns a lasting product.</summary>
    public bool HasPurchasedProduct(string productId) => store.HasSold(productId);

    /// <param name="source">Where in the game it is offered, for the event log.</param>
    public async Task<PurchaseResult> BuyProductAsync(string productId, string source, string offerName = "", string offerDetails = "")
    {
        if (CheckForFetched(productId) is not { } product || IsPurchaseInProgress(productId))
            return PurchaseResult.Unavailable;
        _selling.Add(productId);
        try
        {
            analytics.OnIAPInteraction(source, "Buy", product, offerName, offerDetails);
            var result = await _processors.First(processor => processor.Accepts(product)).Sell(product, run.Token);
            analytics.OnIAPInteraction(source, result.ToString(), product, offerName, offerDetails);
            return result;
        }
        finally
        {
            _selling.Remove(productId);
        }
    }

    /// <summary>Gives back the lasting products that the player owns. False when he has none.</summary>
    public bool RestorePurchases() => store.Restore(product => Find(product) is { IsLasting: true }) > 0;

    internal void Confirm(string transactionId)
    {
        foreach (var processor in _processors)
            processor.Confirm(transactionId);
    }

    static Dictionary<string, StoreProduct> LoadProducts() =>
        AssetLibrary.Require("balance/products.json", Json.FromText<Dictionary<string, StoreProduct>>)!
            .ToDictionary(product => product.Key, product => product.Value with { Id = product.Key });
}
