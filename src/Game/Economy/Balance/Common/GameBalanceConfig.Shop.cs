namespace Game;

/// <summary>What the shop asks for gems.</summary>
public sealed partial class GameBalanceConfig
{
    static readonly OfferMultiplierType[] SoldMultipliers = [OfferMultiplierType.x2_20, OfferMultiplierType.x3_20, OfferMultiplierType.x2_10];

    readonly List<Pair<OfferMultiplierType, int>> _allProfitMultipliersPrices = [];

    /// <summary>In gems.</summary>
    public int GetAllProfitMultiplierPrice(OfferMultiplierType type) => _allProfitMultipliersPrices.Single(price => price.Key == type).Value;

    void CheckShop(BalanceReport report)
    {
        foreach (var type in SoldMultipliers)
            report.Require(_allProfitMultipliersPrices.Count(price => price.Key == type) == 1, $"the multiplier {type} has no price, or two");
    }
}
