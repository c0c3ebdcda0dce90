namespace Game;

/// <summary>Shows a manager's own face where his cards are a reward.</summary>
sealed class ManagerRewardLooks(Portraits portraits) : IRewardVisualSource
{
    public RewardLook? GetLook(Reward reward) =>
        RewardIdHelper.Managers.Contains(reward.ID) && ManagersConfig.GetCardConfig(RewardIdHelper.Managers.KeyOf(reward.ID)) is { } manager
            ? new(portraits.Of(manager), manager.ID) { Rarity = manager.Colors, Prefix = "x" }
            : null;
}
