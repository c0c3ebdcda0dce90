namespace Game;

/// <summary>Shows a manager's own face where his cards are a reward.</summary>
sealed class ManagerRewardLooks(Portraits portraits) : IRewardVisualSource
{
    public RewardLook? GetLook(Reward reward) =>
        ManagersConfig.GetCardConfig(reward) is { } manager ? new(portraits.Of(manager), manager.ID) { Kind = "reward_manager", Rarity = manager.Colors, Prefix = "x" } : null;
}
