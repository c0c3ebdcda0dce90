using R3;

namespace Game;

/// <summary>Ads, purchases and boosters.</summary>
public sealed partial class QuestEvents
{
    readonly Subject<AdWatchType> _adWatched = new();
    readonly Subject<Unit>
        _purchaseMade = new(), _piggyBroken = new(), _lastPiggyLevelCached = new(), _gemMultiplicatorUsed = new(), _incomeOfferActivated = new(),
        _shopFreeChestClaimed = new();
    readonly Subject<OfferMultiplierType> _allProfitActivated = new();

    public Observable<AdWatchType> AdWatched => _adWatched;
    public void OnAdWatched(AdWatchType type) => _adWatched.OnNext(type);

    /// <summary>Something was bought in the store; restored purchases don't count.</summary>
    public Observable<Unit> PurchaseMade => _purchaseMade;
    public void OnPurchaseMade() => _purchaseMade.OnNext(default);

    public Observable<Unit> PiggyBroken => _piggyBroken;
    public void OnPiggyBroken() => _piggyBroken.OnNext(default);

    public Observable<Unit> LastPiggyLevelCached => _lastPiggyLevelCached;
    public void OnPiggyLastLevelCached() => _lastPiggyLevelCached.OnNext(default);

    public Observable<Unit> GemMultiplicatorUsed => _gemMultiplicatorUsed;
    public void OnGemMultiplicatorUsed() => _gemMultiplicatorUsed.OnNext(default);

    public Observable<OfferMultiplierType> AllProfitActivated => _allProfitActivated;
    public void OnAllProfitActivated(OfferMultiplierType offerMultiplierType) => _allProfitActivated.OnNext(offerMultiplierType);

    public Observable<Unit> IncomeOfferActivated => _incomeOfferActivated;
    public void OnIncomeOfferActivated() => _incomeOfferActivated.OnNext(default);

    public Observable<Unit> ShopFreeChestClaimed => _shopFreeChestClaimed;
    public void OnShopFreeChestClaimed() => _shopFreeChestClaimed.OnNext(default);
}
