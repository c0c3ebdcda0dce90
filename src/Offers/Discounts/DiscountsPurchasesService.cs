namespace Offers;

/// <summary>What is bought often to get cheaper: chests lower the price of chests, boosters that of boosters.</summary>
public enum DiscountsPurchasesType { None, Chests, Boosters }

/// <summary>
/// Lowers the prices in gems for whoever buys often. The campaign counts for good; an event's level counts by itself, and begins anew
/// with each run.
/// </summary>
public sealed class DiscountsPurchasesService(MRemoteConfig remote, LevelKeys level) : IChestDiscounts
{
    /// <summary>How many purchases lead to how many percent off the next one.</summary>
    readonly SortedDictionary<int, int> _steps = new(remote.GetRecord<Dictionary<int, int>>("purchase_discounts", steps => steps.Values.All(percent => percent is >= 0 and < 100)));

    /// <summary>What something costs after the discount, given its full price.</summary>
    public int GetPrice(DiscountsPurchasesType type, int price) =>
        price * (100 - _steps.Values.Take(GetSaleIndex(type)).LastOrDefault()) / 100;

    /// <summary>Which step of the discount is reached; 0 for none.</summary>
    public int GetSaleIndex(DiscountsPurchasesType type)
    {
        if (Key(type) is not { } key)
            return 0;
        var bought = PrefsManager.GetInt(key);
        return _steps.Keys.Count(least => least <= bought);
    }

    public void IncrementPurchasesCount(DiscountsPurchasesType type)
    {
        if (Key(type) is { } key)
            PrefsManager.SetInt(key, PrefsManager.GetInt(key) + 1);
    }

    /// <summary>Forgets the purchases on this kind of level, so that everything has its full price again.</summary>
    internal void BeginAnew()
    {
        foreach (var type in Enum.GetValues<DiscountsPurchasesType>())
            if (Key(type) is { } key)
                PrefsManager.DeleteKey(key);
    }

    int IChestDiscounts.GetDiscountedCost(LootBoxType type, int cost) => GetPrice(DiscountsPurchasesType.Chests, cost);
    int IChestDiscounts.GetSaleIndex(LootBoxType type) => GetSaleIndex(DiscountsPurchasesType.Chests);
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
