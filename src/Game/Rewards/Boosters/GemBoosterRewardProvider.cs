namespace Game;

/// <summary>Puts gem boosters in stock.</summary>
sealed class GemBoosterRewardProvider(GemBooster booster) : IRewardProvider
{
    public bool Gives(Reward reward) => reward.Type == RewardType.GemBooster;

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => booster.AddAmount(reward.GetIntAmount(multiplier), reward.Source.Value);
}
