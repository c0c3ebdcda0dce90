namespace Events;

/// <summary>Gives the two rows that are bought, wherever they come from.</summary>
sealed class UfoTickets(UfoPass pass) : IRewardProvider
{
    static readonly RewardId[] Rows = [RewardId.ProgressBattlePassTier1, RewardId.ProgressBattlePassTier2];

    /// <param name="row">From 1 on: the moon, and the planet with the ring.</param>
    public static Deal DealFor(int row) => new(row == 1 ? "offer_499" : "offer_999", "ufo_pass")
    {
        Offer = $"row_{row}", Rewards = [Reward.CreateProgressReward(Rows[row - 1])],
    };

    public bool Gives(Reward reward) => Rows.Contains(reward.ID);
    public RewardContext GetRewardContext(Reward reward) => RewardContext.BattlePassSpace;
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => pass.Open(Array.IndexOf(Rows, reward.ID) + 1);
}
