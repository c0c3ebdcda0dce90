using LiveOps;

namespace Offers;

/// <summary>What rules can ask about the boosters in stock.</summary>
sealed class BoosterValues(ShopOfferController boosters, GemBooster gems) : IClientValueSource
{
    public int? GetBoosterBalance(LiveOps.BoosterType booster)
    {
        var (id, type) = BackendIds.Of(booster);
        return type == RewardType.GemBooster ? gems.Amount
            : ProfitBooster.All.FirstOrDefault(known => RewardIdHelper.OfferMultipliers[known.Type] == id) is { } kind ? boosters.GetAmountInInventory(kind.Type)
            : null;
    }
}
