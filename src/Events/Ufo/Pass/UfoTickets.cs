namespace Events;

/// <summary>Opens the bought rows of the pass, when a ticket was bought or won.</summary>
sealed class UfoTickets(UfoPass pass) : IRewardProvider
{
    static readonly RewardId[] Rows = [RewardId.ProgressBattlePassTier1, RewardId.ProgressBattlePassTier2];

    /// <param name="row">1: the ticket to the moon; 2: the one to Saturn.</param>
    public static Deal DealFor(int row) => new(row == 1 ? "offer_499" : "offer_999", "ufo_pass")
    {
        Offer = $"row_{row}", Rewards = [Reward.CreateProgressReward(Rows[row - 1])],
    };

    public bool Gives(Reward reward) => Rows.Contains(reward.ID);
    public RewardContext GetRewardContext(Reward reward) => RewardContext.BattlePassSpace;
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => pass.Open(Array.IndexOf(Rows, reward.ID) + 1);
}
