namespace Game;

/// <summary>Peace from all ads that the player doesn't ask for, as part of a purchase or a prize.</summary>
sealed class NoAdsReward(MAds ads) : IRewardProvider
{
    public bool Gives(Reward reward) => reward.ID == RewardId.ProgressNoAds;
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => ads.DisableAds();
}
