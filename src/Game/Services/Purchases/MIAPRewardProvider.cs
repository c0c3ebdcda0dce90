using Engine;
using R3;

namespace Game;

/// <summary>Hands over what was paid for: once, and not before a level can take it.</summary>
public sealed class MIAPRewardProvider(
    MIAPManager purchases, RewardService rewards, IEnumerable<IProductContents> contents, IEnumerable<IPurchaseLog> logs, QuestEvents events,
    MAnalytics analytics, LiveOpsService liveOps, Runtime game, Linker level)
{
    static readonly Logger Log = Logger.For<MIAPRewardProvider>();

    readonly Dictionary<string, IReadOnlyList<Node>> _targets = [];
    readonly Subject<Purchase> _rewardGranted = new();
    Task _show = Task.CompletedTask;

    /// <summary>The player has seen all that he bought.</summary>
    public Observable<Purchase> OnRewardGranted => _rewardGranted;

    /// <summary>Something that was bought is being shown.</summary>
    public bool IsBusy => !_show.IsCompleted;

    /// <summary>From where the rewards of a product fly to their counters; the last place serves for all that are left.</summary>
    public void SetRewardTarget(string productId, params IReadOnlyList<Node> places) => _targets[productId] = places;

    /// <summary>What an earlier run couldn't hand over comes without a show, with all else that was promised.</summary>
    public void OnPostAwake()
    {
        var unconfirmed = purchases.Unconfirmed;
        var handedOver = HandedOver;
        if (handedOver.List.RemoveAll(id => unconfirmed.All(purchase => purchase.TransactionId != id)) > 0)
            PrefsManager.SetRecord(PrefKeys.ProcessingQueuedProducts, handedOver);
        foreach (var purchase in unconfirmed)
            if (HandOver(purchase) is not null)
                _rewardGranted.OnNext(purchase);

        // What is in an offer is known only once the backend has answered.
        level.Own(purchases.Paid.Merge(liveOps.Initialized.SelectMany(_ => purchases.Unconfirmed.ToObservable())).Subscribe(purchase =>
        {
            if (HandOver(purchase) is { } goods)
                (_show = Show(purchase, goods, _show)).Detach();
        }));
    }

    /// <summary>The transactions whose goods are in the save, as long as the store may ask for them.</summary>
    static ListWrapper<string> HandedOver => PrefsManager.GetRecord<ListWrapper<string>>(PrefKeys.ProcessingQueuedProducts);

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
        if (!HandedOver.List.Contains(purchase.TransactionId))
        {
            goods = GetRewards(purchase.ProductId);
            if (goods is null)
            {
                // It stays with the store until somebody knows what is in it.
                Log.Error("No reward pair found for product " + purchase.ProductId);
                return null;
            }
            Promise(purchase, goods);
        }
        PrefsManager.ForceSave();
        if (PrefsManager.Device.HasChanges)
            Log.Error($"{purchase.ProductId} couldn't be saved; the next start tells the store");
        else
            purchases.Confirm(purchase.TransactionId);
        return goods;
    }

    IReadOnlyList<Reward>? GetRewards(string productId) =>
        contents.Select(seller => seller.GetRewards(productId)).FirstOrDefault(goods => goods is not null)
        ?? purchases.Find(productId)?.Rewards?.Select(reward => reward.ToReward()).ToArray();

    void Promise(Purchase purchase, IReadOnlyList<Reward> goods) => PrefsManager.Together(() =>
    {
        var handedOver = HandedOver;
        handedOver.List.Add(purchase.TransactionId);
        PrefsManager.SetRecord(PrefKeys.ProcessingQueuedProducts, handedOver);
        foreach (var seller in contents)
            if (seller.GetRewards(purchase.ProductId) is not null)
                seller.OnSold(purchase);
        rewards.Promise(goods);
        var product = purchases.Find(purchase.ProductId);
        analytics.OnPurchase(purchase, product);
        if (purchase.Origin == PurchaseOrigin.Restored)
            return;
        PrefsManager.SetInt(PrefKeys.IAPPaymentCount, PrefsManager.GetInt(PrefKeys.IAPPaymentCount) + 1);
        PrefsManager.SetTime(PrefKeys.LastIAPPaymentTime, game.Clock.Now);
        if (product is not null)
            foreach (var log in logs)
                log.OnPurchase(purchase, product);
        events.OnPurchaseMade();
    });

    /// <summary>One product after the other.</summary>
    async Task Show(Purchase purchase, IReadOnlyList<Reward> goods, Task before)
    {
        await before.Settle();
        var places = _targets.GetValueOrDefault(purchase.ProductId, []);
        await rewards.ApplyRewardsSimultaneously(goods, index => places.ElementAtOrDefault(index) ?? places.LastOrDefault(), addToCache: false);
        _rewardGranted.OnNext(purchase);
    }
}
