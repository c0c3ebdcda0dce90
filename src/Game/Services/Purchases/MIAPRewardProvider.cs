using R3;

namespace Game;

/// <summary>Hands over what was paid for: once, and not before a level can take it.</summary>
public sealed class MIAPRewardProvider(
    MIAPManager purchases, DealBook deals, RewardService rewards, IEnumerable<ISeller> sellers, IEnumerable<IPurchaseLog> logs, QuestEvents events,
    MAnalytics analytics, LiveOpsService liveOps, Runtime game, Linker level)
{
    static readonly Logger Log = Logger.For<MIAPRewardProvider>();

    readonly Dictionary<object, IReadOnlyList<Node>> _targets = [];
    readonly Subject<Purchase> _sold = new(), _rewardGranted = new();
    Task _show = Task.CompletedTask;

    /// <summary>What was bought in this level is the player's, and is about to be shown.</summary>
    public Observable<Purchase> Sold => _sold;

    /// <summary>The player has seen all that he bought.</summary>
    public Observable<Purchase> OnRewardGranted => _rewardGranted;

    /// <summary>Something that was bought is being shown.</summary>
    public bool IsBusy => !_show.IsCompleted;

    /// <summary>From where the rewards fly to their counters; the last place serves for all that are left.</summary>
    public void SetRewardTarget(Deal deal, params IReadOnlyList<Node> places) => _targets[deal.Thing] = places;

    /// <summary>What an earlier run couldn't hand over comes without a show, with all else that was promised.</summary>
    public void OnPostAwake()
    {
        var unconfirmed = purchases.Unconfirmed;
        var handedOver = Saved;
        if (handedOver.Forget(id => unconfirmed.All(purchase => purchase.TransactionId != id) && !purchases.IsExpected(id)))
            PrefsManager.SetRecord(PrefKeys.ProcessingQueuedProducts, handedOver);
        TellSellers();
        foreach (var purchase in unconfirmed)
            if (HandOver(purchase) is not null)
                _rewardGranted.OnNext(purchase);

        level.Own(liveOps.Initialized.Subscribe(_ => TellSellers()));
        level.Own(purchases.Paid.Subscribe(purchase =>
        {
            if (HandOver(purchase) is not { } goods)
                return;
            _sold.OnNext(purchase);
            (_show = Show(purchase, goods, _show)).Detach();
        }));
    }

    static HandedOver Saved => PrefsManager.GetRecord<HandedOver>(PrefKeys.ProcessingQueuedProducts);

    /// <summary>
    /// The save and the store's books can't be written at the same moment. So the save notes with the goods for which
    /// transaction they are, and the store hears of it afterwards; whatever it delivers again is known by then.
    /// </summary>
    /// <returns>What was promised to the player; null when it had been before, or can't be now.</returns>
    IReadOnlyList<Reward>? HandOver(Purchase purchase)
    {
        if (PrefsManager.BlockWriting)
            return null;
        IReadOnlyList<Reward>? goods = null;
        if (!Saved.List.Contains(purchase.TransactionId))
        {
            if (purchases.Find(purchase.ProductId) is not { } product)
            {
                // It stays with the store until somebody knows what is in it.
                Log.Error("Nobody knows the product " + purchase.ProductId);
                return null;
            }
            Promise(purchase, product, goods = purchases.GoodsOf(purchase));
        }
        if (PrefsManager.TrySave())
            purchases.Confirm(purchase.TransactionId);
        else
            Log.Error($"{purchase.ProductId} couldn't be saved; the next start tells the store");
        return goods;
    }

    void Promise(Purchase purchase, StoreProduct product, IReadOnlyList<Reward> goods) => PrefsManager.Together(() =>
    {
        var handedOver = Saved;
        handedOver.List.Add(purchase.TransactionId);
        PrefsManager.SetRecord(PrefKeys.ProcessingQueuedProducts, handedOver);
        rewards.Promise(goods);
        analytics.OnPurchase(purchase, product);
        if (purchase.Origin == PurchaseOrigin.Restored)
            return;
        PrefsManager.SetInt(PrefKeys.IAPPaymentCount, PrefsManager.GetInt(PrefKeys.IAPPaymentCount) + 1);
        PrefsManager.SetTime(PrefKeys.LastIAPPaymentTime, game.Clock.Now);
        deals.Close(purchase.TransactionId);
        if (!TryTell(purchase))
            deals.KeepForSeller(purchase);
        events.OnPurchaseMade();
    });

    /// <summary>The seller hears of it before the logs, which count purchases that no seller has claimed as bought elsewhere.</summary>
    bool TryTell(Purchase purchase)
    {
        if (purchase.Deal.Seller is { Length: > 0 } name && !(sellers.SingleOrDefault(seller => seller.Name == name) is { } seller && Hears(seller, purchase)))
            return false;
        foreach (var log in logs)
            log.OnPurchase(purchase, purchases.Find(purchase.ProductId)!);
        return true;
    }

    static bool Hears(ISeller seller, Purchase purchase)
    {
        try
        {
            return seller.OnSold(purchase);
        }
        catch (Exception error)
        {
            // The player has his goods. The seller is told again at the next start, and mustn't keep the game from it.
            Log.Error(error, seller.Name);
            return false;
        }
    }

    void TellSellers()
    {
        foreach (var purchase in deals.Unheard)
            PrefsManager.Together(() =>
            {
                if (TryTell(purchase))
                    deals.Close(purchase.TransactionId);
            });
    }

    /// <summary>One product after the other.</summary>
    async Task Show(Purchase purchase, IReadOnlyList<Reward> goods, Task before)
    {
        await before.Settle();
        var places = _targets.GetValueOrDefault(purchase.Deal.Thing, []);
        await rewards.ApplyRewardsSimultaneously(goods, PlaceOf, addToCache: false);
        _rewardGranted.OnNext(purchase);

        // Money may come after the window in which it was spent has gone.
        Node? PlaceOf(int index) => (places.ElementAtOrDefault(index) ?? places.LastOrDefault()) is { IsActive: true } place ? place : null;
    }
}
