namespace Game;

/// <summary>Ads, purchases and boosters.</summary>
public sealed partial class QuestEvents
{
    public event Action<AdWatchType>? AdWatched;
    public void OnAdWatched(AdWatchType type) => AdWatched?.Invoke(type);

    /// <summary>Something was bought in the store; restored purchases don't count.</summary>
    public event Action? PurchaseMade;
    public void OnPurchaseMade() => PurchaseMade?.Invoke();

    public event Action? PiggyBroken;
    public void OnPiggyBroken() => PiggyBroken?.Invoke();

    public event Action? LastPiggyLevelCached;
    public void OnPiggyLastLevelCached() => LastPiggyLevelCached?.Invoke();

    public event Action? GemMultiplicatorUsed;
    public void OnGemMultiplicatorUsed() => GemMultiplicatorUsed?.Invoke();

    public event Action<OfferMultiplierType>? AllProfitActivated;
    public void OnAllProfitActivated(OfferMultiplierType offerMultiplierType) => AllProfitActivated?.Invoke(offerMultiplierType);

    public event Action? IncomeOfferActivated;
    public void OnIncomeOfferActivated() => IncomeOfferActivated?.Invoke();

    public event Action? ShopFreeChestClaimed;
    public void OnShopFreeChestClaimed() => ShopFreeChestClaimed?.Invoke();
}
