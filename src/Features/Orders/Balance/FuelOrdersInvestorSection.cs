namespace Features;

/// <summary>The man who brings a missing reagent for a commercial.</summary>
public sealed class FuelOrdersInvestorSection
{
    /// <summary>Seconds of play that he waits once the player has seen him. 0: he never comes.</summary>
    public int LifetimeSeconds { get; private set; }

    /// <summary>Seconds after a visit until he comes again for the same order.</summary>
    public int CooldownSeconds { get; private set; }

    /// <summary>The most pieces that he brings of a reagent without a limit of its own. 0: as many as are missing.</summary>
    public int MaxGrant { get; private set; }
    public List<FuelOrdersItemAmount> MaxGrants { get; private set; } = [];
    public int MaxShowsPerOrder { get; private set; }

    /// <summary>How often he comes in a stage that has no number of its own.</summary>
    public int MaxShowsPerStage { get; private set; }
    public List<FuelOrdersStageShows> StageShows { get; private set; } = [];

    /// <summary>What he brings first.</summary>
    public List<OrderItemType> Priority { get; private set; }

    public int GetMaxGrant(OrderItemType item) => (MaxGrants.Find(limit => limit.Item == item)?.Amount ?? MaxGrant) is > 0 and var limit ? limit : int.MaxValue;

    internal void Complete(FuelOrdersInvestorSection own) => Priority = Priority is [] ? own.Priority : Priority;

    /// <param name="stage">Counted from 1.</param>
    public int GetMaxShows(int stage) => StageShows.Find(limit => limit.Stage == stage)?.MaxShows ?? MaxShowsPerStage;
}

/// <param name="Stage">Counted from 1.</param>
public sealed record FuelOrdersStageShows(int Stage, int MaxShows);

/// <summary>Reagents for real money, offered to whoever lacks some.</summary>
public sealed class FuelOrdersDeficitOfferSection
{
    /// <summary>0: there is no such offer.</summary>
    public int LifetimeMinutes { get; private set; }
    public int CooldownMinutes { get; private set; }

    /// <summary>0: as many as one likes.</summary>
    public int MaxPurchasesPerDay { get; private set; }

    /// <summary>Players who lack fewer pieces are offered nothing.</summary>
    public int MinDeficit { get; private set; }
    public List<FuelDeficitOfferVariant> Variants { get; private set; }

    /// <summary>The first variant for such a gap, in a recipe of this rarity.</summary>
    public FuelDeficitOfferVariant? Find(int deficit, OrderRecipeRarity rarity) =>
        LifetimeMinutes < 1 || deficit < Math.Max(1, MinDeficit) ? null : Variants.Find(variant => variant.Fits(deficit, rarity));

    public void Check(BalanceReport report)
    {
        foreach (var variant in Variants)
            report.Require(variant is { Id.Length: > 0, Items.Count: > 0 } && variant.Items.TrueForAll(item => item.Amount > 0) && StoreProduct.All.ContainsKey(variant.ProductId),
                $"DeficitOffer: variant '{variant.Id}' sells nothing.");
    }
}

/// <param name="PriceUsd">What the player gets back for it when fuel orders are closed for good. 0: what the store asks.</param>
/// <param name="MinDeficit">The fewest missing pieces for which it is offered.</param>
/// <param name="MaxDeficit">The most of them. 0: any number.</param>
/// <param name="Rarity">The rarity of the recipe that lacks them.</param>
public sealed record FuelDeficitOfferVariant(
    string Id, string ProductId, double PriceUsd, int MinDeficit, int MaxDeficit, OrderRecipeRarityFilter Rarity, List<FuelDeficitOfferItem> Items)
{
    public bool Fits(int deficit, OrderRecipeRarity rarity) =>
        deficit >= MinDeficit && (MaxDeficit < 1 || deficit <= MaxDeficit) && (Rarity == OrderRecipeRarityFilter.Any || $"{Rarity}" == $"{rarity}");
}

public sealed record FuelDeficitOfferItem(OrderRewardType Type, double Amount);

public enum OrderRecipeRarityFilter { Any, Common, Rare, Epic }
