namespace Game;

/// <summary>Puts gem boosters in stock.</summary>
sealed class GemBoosterRewardProvider(GemBooster booster, IEnumerable<IRewardLog> logs) : IRewardProvider
{
    public bool Gives(Reward reward) => reward.Type == RewardType.GemBooster;

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType)
    {
        var amount = reward.GetIntAmount(multiplier);
        booster.AddAmount(amount, reward.Source.Value);
        logs.Note(reward, sourceType, "booster", amount, $"{BoosterType.GemMultiplier}", booster.Amount);
    }
}
