namespace Features;

/// <summary>
/// All numbers of fuel orders: the document "fuel_orders_balance". A server's document is laid over the game's own, so that it
/// need only say what is different; what comes of it is checked as a whole.
/// </summary>
public sealed class FuelOrdersBalanceData : IVersionedConfig
{
    public FuelOrdersBalanceData() => Records.Fill(this, BalanceDocument.Packaged("fuel_orders_balance"));

    public int Version { get; private set; }

    /// <summary>Gems that skip a stage with the reference time left.</summary>
    public double SkipPriceBaseGems { get; private set; }
    public double SkipPriceReferenceMinutes { get; private set; }

    /// <summary>Below 1, long waits are cheaper by the minute.</summary>
    public double SkipPriceExponent { get; private set; }

    /// <summary>From how many seconds of income on money is shown as "$$", and as "$$$".</summary>
    public List<double> MoneyIconThresholdsSeconds { get; private set; }
    public List<FuelOrdersItemPrice> MissingReagentPrices { get; private set; }

    public FuelOrdersStorageSection Storage { get; private set; }
    public FuelOrdersGenerationSection OrderGeneration { get; private set; }
    public FuelOrdersRecipesSection Recipes { get; private set; }
    public FuelOrdersRewardsSection OrderRewards { get; private set; }
    public FuelOrdersLevelTokensSection LevelUpTokens { get; private set; }
    public FuelOrdersChestsSection Chests { get; private set; }
    public FuelOrdersChestSourcesSection ChestSources { get; private set; }
    public FuelOrdersCollectionSection Collection { get; private set; }
    public FuelOrdersAdsSection Ads { get; private set; }
    public FuelOrdersInvestorSection Investor { get; private set; }
    public FuelOrdersDeficitOfferSection DeficitOffer { get; private set; }
    public FuelOrdersShutdownSection Shutdown { get; private set; }
    public FuelOrdersLevelEventSection LevelEvent { get; private set; }
    public FuelOrdersHybridEventsSection HybridEvents { get; private set; }
    public FuelOrdersAccessSection Access { get; private set; }

    public void Check(BalanceReport report)
    {
        report.Require(SkipPriceBaseGems > 0, "SkipPriceBaseGems must be positive.");
        report.Require(SkipPriceReferenceMinutes > 0, "SkipPriceReferenceMinutes must be positive.");
        report.Require(SkipPriceExponent >= 0, "SkipPriceExponent must be non-negative.");
        report.Require(MoneyIconThresholdsSeconds.Zip(MoneyIconThresholdsSeconds.Skip(1)).All(pair => pair.First < pair.Second),
            "MoneyIconThresholdsSeconds: entries must be sorted ascending.");
        report.RequireUnique(MissingReagentPrices.Select(price => price.Item), "MissingReagentPrices");
        report.Require(MissingReagentPrices.All(price => price.PriceGems >= 0), "MissingReagentPrices: a price is negative.");
        Storage.Check(report);
        OrderGeneration.Check(report);
        Recipes.Check(report);
        OrderRewards.Check(report, Recipes);
        LevelUpTokens.Check(report);
        Chests.Check(report, this);
        Collection.Check(report);
        Investor.Check(report);
        DeficitOffer.Check(report);
        LevelEvent.Check(report);
        HybridEvents.Check(report);
        Access.Check(report);
    }
}

public sealed record FuelOrdersItemPrice(OrderItemType Item, double PriceGems);

public sealed record FuelOrdersItemAmount(OrderItemType Item, int Amount);

static class FuelOrdersChecks
{
    /// <summary>An error for each that stands in a list twice.</summary>
    public static void RequireUnique<T>(this BalanceReport report, IEnumerable<T> keys, string section)
    {
        foreach (var doubled in keys.GroupBy(key => key).Where(group => group.Count() > 1))
            report.AddError($"{section}: '{doubled.Key}' is listed more than once.");
    }
}
