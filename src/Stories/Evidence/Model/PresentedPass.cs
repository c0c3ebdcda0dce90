namespace Stories;

/// <summary>The top secret drawers of the present state, as a present.</summary>
sealed class PresentedPass(GameStats stats) : IRewardProvider
{
    public bool Gives(Reward reward) => reward.ID == RewardId.ProgressEvidenceBattlePass;
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => Case.OpenSecrets(stats.LevelNumber);
}
