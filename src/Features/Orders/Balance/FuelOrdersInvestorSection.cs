namespace Features;

/// <summary>The man who brings a missing reagent for a commercial.</summary>
public sealed class FuelOrdersInvestorSection
{
    /// <summary>Of play, for which he waits once he has been seen.</summary>
    public int LifetimeSeconds { get; private set; }

    /// <summary>Of play, until he looks in again for the same step.</summary>
    public int CooldownSeconds { get; private set; }

    /// <summary>Pieces that he brings at most, of whatever has no limit of its own.</summary>
    public int MaxGrant { get; private set; }
    public List<FuelOrdersItemAmount> MaxGrants { get; private set; } = [];
    public int MaxShowsPerOrder { get; private set; }

    /// <summary>For each stage that has no number of its own.</summary>
    public int MaxShowsPerStage { get; private set; }
    public List<FuelOrdersStageShows> StageShows { get; private set; } = [];

    /// <summary>What he brings first.</summary>
    public List<OrderItemType> Priority { get; private set; }

    public int GetMaxGrant(OrderItemType item) => MaxGrants.Find(limit => limit.Item == item)?.Amount ?? MaxGrant;

    /// <param name="stage">Counted from 1.</param>
    public int GetMaxShows(int stage) => StageShows.Find(limit => limit.Stage == stage)?.MaxShows ?? MaxShowsPerStage;

    public void Check(BalanceReport report)
    {
        report.Require(LifetimeSeconds >= 0, "Investor: LifetimeSeconds must be non-negative.");
        report.Require(CooldownSeconds >= 0, "Investor: CooldownSeconds must be non-negative.");
        report.Require(MaxGrant > 0, "Investor: MaxGrant must be positive.");
        report.RequireUnique(Priority, "Investor");
        report.RequireUnique(MaxGrants.Select(limit => limit.Item), "Investor");
        report.RequireUnique(StageShows.Select(limit => limit.Stage), "Investor");
        report.Require(MaxGrants.All(limit => limit.Amount >= 0) && StageShows.All(limit => limit is { Stage: > 0, MaxShows: >= 0 }), "Investor: a limit is negative.");
    }
}

/// <param name="Stage">Counted from 1.</param>
public sealed record FuelOrdersStageShows(int Stage, int MaxShows);

/// <summary>Reagents for real money, offered to whoever lacks some. Without variants there is no such offer.</summary>
public sealed class FuelOrdersDeficitOfferSection
{
    public int LifetimeMinutes { get; private set; }
    public int CooldownMinutes { get; private set; }
    public int MaxPurchasesPerDay { get; private set; }
    public List<FuelDeficitOfferVariant> Variants { get; private set; }

    /// <summary>The first that serves so large a gap.</summary>
    public FuelDeficitOfferVariant? Find(int deficit) => Variants.Find(variant => deficit >= Math.Max(1, variant.MinDeficit));

    public void Check(BalanceReport report)
    {
        report.RequireUnique(Variants.Select(variant => variant.Id), "DeficitOffer");
        foreach (var variant in Variants)
            report.Require(variant is { Id.Length: > 0, ProductId.Length: > 0, Items.Count: > 0 } && variant.Items.All(item => item.Amount > 0),
                $"DeficitOffer: variant '{variant.Id}' sells nothing.");
    }
}

/// <param name="MinDeficit">Missing reagents from which on it is offered.</param>
public sealed record FuelDeficitOfferVariant(string Id, string ProductId, int MinDeficit, List<FuelDeficitOfferItem> Items);

public sealed record FuelDeficitOfferItem(OrderRewardType Type, int Amount);
