namespace Game;

/// <summary>What every provider of something counted works with.</summary>
public sealed record RewardProviderArgs(RewardAnimator Animator, IEnumerable<IRewardLog> Logs);
