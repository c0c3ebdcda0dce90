namespace Features;

/// <summary>All numbers of fuel orders.</summary>
public sealed class FuelOrdersBalanceData : IVersionedConfig
{
    public const string Document = "fuel_orders_balance";

    /// <summary>The numbers that came with the game.</summary>
    internal static FuelOrdersBalanceData Packaged => field ??= BalanceDocument.Read<FuelOrdersBalanceData>(Document, "", (own, report) => own.Check(report));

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
        Complete(Packaged);
        report.Require(SkipPriceBaseGems > 0, "SkipPriceBaseGems must be positive.");
        report.Require(SkipPriceReferenceMinutes > 0, "SkipPriceReferenceMinutes must be positive.");
        report.Require(SkipPriceExponent > 0, "SkipPriceExponent must be positive.");
        report.Require(MissingReagentPrices.All(price => price.PriceGems >= 0), "MissingReagentPrices: a price is negative.");
        Storage.Check(report);
        OrderGeneration.Check(report);
        Recipes.Check(report);
        OrderRewards.Check(report, Recipes);
        LevelUpTokens.Check(report);
        Chests.Check(report);
        Collection.Check(report);
        DeficitOffer.Check(report);
        LevelEvent.Check(report);
        HybridEvents.Check(report);
    }

    /// <summary>A document that was written out whole has all sections, and those that it doesn't change are empty. There the game's own hold.</summary>
    void Complete(FuelOrdersBalanceData own)
    {
        if (MoneyIconThresholdsSeconds is [])
            MoneyIconThresholdsSeconds = own.MoneyIconThresholdsSeconds;
        if (MissingReagentPrices is [])
            MissingReagentPrices = own.MissingReagentPrices;
        if (Storage is { Capacities: [], UpgradeLevels: [], OverflowPolicies: [] })
            Storage = own.Storage;
        if (OrderGeneration is { RarityWeights: [], RoleWeights: [], PoolSize: 0 })
            OrderGeneration = own.OrderGeneration;
        if (Recipes.Recipes is [])
            Recipes = own.Recipes;
        if (LevelUpTokens.Levels is [])
            LevelUpTokens = own.LevelUpTokens;
        if (ChestSources is { Chapters: [], Shop: [] } && ChestSources.LevelUp == own.ChestSources.LevelUp)
            ChestSources = own.ChestSources;
        if (DeficitOffer.Variants is [])
            DeficitOffer = own.DeficitOffer;
        if (LevelEvent.Scales is [])
            LevelEvent = own.LevelEvent;
        if (HybridEvents is { Enabled: true, Events: [] })
            HybridEvents = own.HybridEvents;
        Shutdown = Shutdown.Or(own.Shutdown);
        OrderRewards.Complete(own.OrderRewards);
        Investor.Complete(own.Investor);
    }
}

public sealed record FuelOrdersItemPrice(OrderItemType Item, double PriceGems);

public sealed record FuelOrdersItemAmount(OrderItemType Item, int Amount);
