namespace Game;

/// <summary>What the shop gives for money, and what it asks for gems.</summary>
public sealed partial class GameBalanceConfig
{
    static readonly OfferMultiplierType[] SoldMultipliers = [OfferMultiplierType.x2_20, OfferMultiplierType.x3_20, OfferMultiplierType.x2_10];

    readonly List<int> _shopIAPGemPackAmounts = [];
    readonly List<Pair<OfferMultiplierType, int>> _allProfitMultipliersPrices = [];

    /// <summary>The gems in each pack, the smallest first.</summary>
    public IReadOnlyList<int> ShopIAPGems => _shopIAPGemPackAmounts;

    /// <summary>In gems.</summary>
    public int GetAllProfitMultiplierPrice(OfferMultiplierType type) => _allProfitMultipliersPrices.Single(price => price.Key == type).Value;

    void CheckShop(BalanceReport report)
    {
        report.Require(_shopIAPGemPackAmounts.Count > 0 && _shopIAPGemPackAmounts.Min() > 0, "a gem pack is missing or empty");
        foreach (var type in SoldMultipliers)
            report.Require(_allProfitMultipliersPrices.Count(price => price.Key == type) == 1, $"the multiplier {type} has no price, or two");
    }
}
