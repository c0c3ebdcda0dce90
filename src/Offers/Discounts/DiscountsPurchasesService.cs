namespace Offers;

/// <summary>What is counted together.</summary>
public enum DiscountsPurchasesType { None, Chests, Boosters }

/// <summary>
/// Lowers the prices in gems for whoever buys often. The campaign counts for good; an event's level counts by itself, and begins anew
/// with each run.
/// </summary>
public sealed class DiscountsPurchasesService(MRemoteConfig remote, LevelKeys level) : IChestDiscounts
{
    /// <summary>Purchases, and the percent that they take off the next one.</summary>
    readonly SortedDictionary<int, int> _steps = new(remote.GetRecord<Dictionary<int, int>>("purchase_discounts", steps => steps.Values.All(percent => percent is >= 0 and < 100)));

    /// <summary>What something costs now that has this price without a discount.</summary>
    public int GetPrice(DiscountsPurchasesType type, int price) =>
        price * (100 - _steps.Values.Take(GetSaleIndex(type)).LastOrDefault()) / 100;

    /// <summary>Which of the steps is reached; 0 for none.</summary>
    public int GetSaleIndex(DiscountsPurchasesType type) =>
        Key(type) is { } key && PrefsManager.GetInt(key) is var bought ? _steps.Keys.Count(least => least <= bought) : 0;

    public void IncrementPurchasesCount(DiscountsPurchasesType type)
    {
        if (Key(type) is { } key)
            PrefsManager.SetInt(key, PrefsManager.GetInt(key) + 1);
    }

    /// <summary>Everything has its full price again, on this kind of level.</summary>
    internal void BeginAnew()
    {
        foreach (var type in Enum.GetValues<DiscountsPurchasesType>())
            if (Key(type) is { } key)
                PrefsManager.DeleteKey(key);
    }

    int IChestDiscounts.GetDiscountedCost(LootBoxType type, int cost) => GetPrice(DiscountsPurchasesType.Chests, cost);
    void IChestDiscounts.OnSold(LootBoxType type) => IncrementPurchasesCount(DiscountsPurchasesType.Chests);

    string? Key(DiscountsPurchasesType type) => (type, level.IsCore) switch
    {
        (DiscountsPurchasesType.Chests, true) => DiscountKeys.BoughtChests,
        (DiscountsPurchasesType.Chests, false) => DiscountKeys.BoughtLevelEventChests,
        (DiscountsPurchasesType.Boosters, true) => DiscountKeys.BoughtBoosters,
        (DiscountsPurchasesType.Boosters, false) => DiscountKeys.BoughtLevelEventBoosters,
        _ => null,
    };
}
