namespace Game;

/// <summary>What all providers of counted rewards need.</summary>
public sealed record RewardProviderArgs(RewardAnimator Animator, IEnumerable<IRewardLog> Logs);
