namespace Game;

/// <summary>How often a commercial can be watched for something, and what it brings.</summary>
public sealed class AdAttemptJsonFull
{
    readonly int _attempts = 0, _rewardAmount = 0;
    readonly float _cooldown = 0;

    public int Attempts => _attempts;
    public int RewardAmount => _rewardAmount;

    /// <summary>Seconds until there are new attempts.</summary>
    public float Cooldown => _cooldown;
}
