using System.Globalization;
using Engine;
using R3;

namespace Game;

/// <summary>Hands over what was paid for: once, and not before a level can take it.</summary>
public sealed class MIAPRewardProvider(
    TestStore store, IEnumerable<IProductContents> contents, QuestEvents events, MAnalytics analytics, Runtime game, Linker level)
{
    static readonly Logger Log = Logger.For<MIAPRewardProvider>();

    readonly Subject<Purchase> _rewardGranted = new();

    /// <summary>The goods are in the player's save.</summary>
    public Observable<Purchase> OnRewardGranted => _rewardGranted;

    public void OnPostAwake()
    {
        level.Own(store.Paid.Subscribe(HandOver));
        var unconfirmed = store.Unconfirmed.ToArray();
        var handedOver = HandedOver;
        if (handedOver.List.RemoveAll(id => unconfirmed.All(purchase => purchase.TransactionId != id)) > 0)
            PrefsManager.SetRecord(PrefKeys.ProcessingQueuedProducts, handedOver);
        foreach (var purchase in unconfirmed)
            HandOver(purchase);
    }

    /// <summary>The transactions whose goods are in the save, as long as the store may ask for them.</summary>
    static ListWrapper<string> HandedOver => PrefsManager.GetRecord<ListWrapper<string>>(PrefKeys.ProcessingQueuedProducts);

    /// <summary>
    /// The save and the store's books can't be written at the same moment. So the save notes with the goods for which
    /// transaction they are, and the store hears of it afterwards; whatever it delivers again is known by then.
    /// </summary>
    void HandOver(Purchase purchase)
    {
        if (PrefsManager.BlockWriting)
            return;
        var isNew = !HandedOver.List.Contains(purchase.TransactionId);
        if (isNew && !TryWrite(purchase))
            return;
        if (PrefsManager.Device.HasChanges)
        {
            Log.Error($"{purchase.ProductId} couldn't be saved; the next start tries again");
            return;
        }
        store.Confirm(purchase.TransactionId);
        if (isNew)
            Tell(purchase);
    }

    bool TryWrite(Purchase purchase)
    {
        var isSold = false;
        PrefsManager.Together(() =>
        {
            isSold = contents.Any(seller => seller.TryHandOver(purchase));
            if (!isSold)
                return;
            var handedOver = HandedOver;
            handedOver.List.Add(purchase.TransactionId);
            PrefsManager.SetRecord(PrefKeys.ProcessingQueuedProducts, handedOver);
            if (purchase.Origin != PurchaseOrigin.Restored)
            {
                PrefsManager.SetInt(PrefKeys.IAPPaymentCount, PrefsManager.GetInt(PrefKeys.IAPPaymentCount) + 1);
                PrefsManager.SetTime(PrefKeys.LastIAPPaymentTime, game.Clock.Now);
            }
            PrefsManager.ForceSave();
        });
        // It stays with the store until somebody knows what is in it.
        if (!isSold)
            Log.Error("No reward pair found for product " + purchase.ProductId);
        return isSold;
    }

    void Tell(Purchase purchase)
    {
        analytics.OnPurchase(purchase);
        if (purchase.Origin != PurchaseOrigin.Restored)
            events.OnPurchaseMade();
        _rewardGranted.OnNext(purchase);
    }
}
