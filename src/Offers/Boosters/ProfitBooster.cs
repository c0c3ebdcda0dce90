namespace Offers;

/// <summary>What one booster does for all businesses, and for how long.</summary>
public sealed record ProfitBooster(OfferMultiplierType Type, float Multiplier, TimeSpan Duration)
{
    /// <summary>The weakest first.</summary>
    public static readonly IReadOnlyList<ProfitBooster> All =
    [
        new(OfferMultiplierType.x2_10, 2, TimeSpan.FromMinutes(10)),
        new(OfferMultiplierType.x2_20, 2, TimeSpan.FromMinutes(20)),
        new(OfferMultiplierType.x3_20, 3, TimeSpan.FromMinutes(20)),
    ];

    /// <summary>Null for what can't be kept in stock.</summary>
    public static ProfitBooster? Find(OfferMultiplierType type) => All.FirstOrDefault(booster => booster.Type == type);
}
