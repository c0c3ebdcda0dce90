using LiveOps;

namespace Game;

/// <summary>Tells the live-ops client of every purchase, for its segments go by them. Until it runs, they wait in the save.</summary>
sealed class PurchaseReporter(LiveOpsService liveOps) : IPurchaseLog
{
    public void OnPurchase(Purchase purchase, StoreProduct product)
    {
        var waiting = Load();
        waiting.List.Add(new() { _productId = product.Id, _cents = product.Cents, _transactionId = purchase.TransactionId });
        PrefsManager.SetRecord(PrefKeys.UnreportedPurchases, waiting);
        if (liveOps.IsActive)
            Report(liveOps.Provider);
    }

    /// <summary>Purchases that an offer has reported already aren't counted twice: the client knows them by their transactions.</summary>
    public static void Report(LiveOpsProvider client) => PrefsManager.Together(() =>
    {
        foreach (var sold in Load().List)
            client.Offer.HandleOldPurchase(sold._productId, sold._cents / 100f, sold._transactionId);
        PrefsManager.DeleteKey(PrefKeys.UnreportedPurchases);
    });

    static ListWrapper<Sold> Load() => PrefsManager.GetRecord<ListWrapper<Sold>>(PrefKeys.UnreportedPurchases);

    sealed class Sold
    {
        public string _productId = "", _transactionId = "";
        public int _cents;
    }
}
