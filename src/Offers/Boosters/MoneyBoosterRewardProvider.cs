namespace Offers;

/// <summary>Puts boosters for all businesses in stock.</summary>
sealed class MoneyBoosterRewardProvider(ShopOfferController boosters, IEnumerable<IRewardLog> logs) : IRewardProvider
{
    public bool Gives(Reward reward) => Find(reward) is not null;

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType)
    {
        var (type, amount) = (Find(reward)!.Type, reward.GetIntAmount(multiplier));
        boosters.AddOffer(type, amount, (reward.Source.Value, sourceType ?? reward.Source.Value));
        logs.Note(reward, sourceType, "booster", amount, $"{type}", boosters.GetAmountInInventory(type));
    }

    static ProfitBooster? Find(Reward reward) =>
        ProfitBooster.All.FirstOrDefault(booster => reward.ID == RewardIdHelper.OfferMultipliers[booster.Type]);
}
