namespace Stories;

/// <summary>Gives the player the present state's top secret drawers as a reward.</summary>
sealed class PresentedPass(GameStats stats) : IRewardProvider
{
    public bool Gives(Reward reward) => reward.ID == RewardId.ProgressEvidenceBattlePass;
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => Case.OpenSecrets(stats.LevelNumber);
}
