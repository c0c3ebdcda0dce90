namespace Offers;

/// <summary>Puts boosters for all businesses in stock.</summary>
sealed class MoneyBoosterRewardProvider(ShopOfferController boosters) : IRewardProvider
{
    public bool Gives(Reward reward) => Find(reward) is not null;

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) =>
        boosters.AddOffer(Find(reward)!.Type, reward.GetIntAmount(multiplier), (reward.Source.Value, sourceType ?? reward.Source.Value));

    static ProfitBooster? Find(Reward reward) =>
        ProfitBooster.All.FirstOrDefault(booster => reward.ID == RewardIdHelper.OfferMultipliers[booster.Type]);
}
