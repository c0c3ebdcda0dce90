namespace Features;

/// <summary>The man who brings a missing reagent for a commercial.</summary>
public sealed class FuelOrdersInvestorSection
{
    /// <summary>Of play, for which he waits once he has been seen.</summary>
    public int LifetimeSeconds { get; private set; }

    /// <summary>Of play, until he looks in again for the same step.</summary>
    public int PauseSeconds { get; private set; }

    /// <summary>Pieces that he brings at most.</summary>
    public int MaxGrant { get; private set; }
    public int MaxShowsPerOrder { get; private set; }
    public int MaxShowsPerStage { get; private set; }

    /// <summary>What he brings first.</summary>
    public List<OrderItemType> Priority { get; private set; }

    public void Check(BalanceReport report)
    {
        report.Require(LifetimeSeconds >= 0, "Investor: LifetimeSeconds must be non-negative.");
        report.Require(PauseSeconds >= 0, "Investor: PauseSeconds must be non-negative.");
        report.Require(MaxGrant > 0, "Investor: MaxGrant must be positive.");
        report.RequireUnique(Priority, "Investor");
    }
}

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
