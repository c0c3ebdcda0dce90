using LiveOps;

namespace Offers;

/// <summary>What rules can ask about the income boosters in stock.</summary>
sealed class BoosterValues(ShopOfferController boosters) : IClientValueSource
{
    public int? GetBoosterBalance(LiveOps.BoosterType booster) =>
        ProfitBooster.All.FirstOrDefault(known => RewardIdHelper.OfferMultipliers[known.Type] == BackendIds.Of(booster).Id) is { } kind
            ? boosters.GetAmountInInventory(kind.Type) : null;
}
