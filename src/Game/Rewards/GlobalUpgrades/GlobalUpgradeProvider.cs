namespace Game;

/// <summary>Shows upgrades that were won, a page for each. The event that gives them registers it.</summary>
public interface IGlobalUpgradeScreen
{
    /// <summary>Ends when the player has closed it.</summary>
    Task Show(IReadOnlyList<LevelUpgrade> upgrades, CancellationToken token);
}

/// <summary>Gives the next upgrades of an event's level for nothing.</summary>
sealed class GlobalUpgradeProvider(MLevelUpgrades upgrades, IEnumerable<IRewardLog> logs, Lazy<IEnumerable<IGlobalUpgradeScreen>> screens, Linker level)
    : IRewardProvider
{
    static readonly Logger Log = Logger.For<GlobalUpgradeProvider>();

    public bool Gives(Reward reward) => reward.Type == RewardType.GlobalUpgrade;
    public RewardContext GetRewardContext(Reward reward) => RewardContext.AllLevelEvents;

    public async Task ApplyReward(Reward reward, Node? startPoint, float multiplier, string? sourceType, RewardAnimationSpeed speed)
    {
        if (Grant(reward, multiplier, sourceType) is { Length: > 0 } given)
            foreach (var screen in screens.Value)
                await screen.Show(given, level.Token);
    }

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => Grant(reward, multiplier, sourceType);

    LevelUpgrade[] Grant(Reward reward, float multiplier, string? sourceType)
    {
        var amount = reward.GetIntAmount(multiplier);
        LevelUpgrade[] next = [.. upgrades.UncompletedUpgrades.OrderBy(upgrade => upgrade.Index).Take(amount)];
        if (next.Length < amount)
            Log.Error($"{amount} upgrades were won, and only {next.Length} are left");
        foreach (var upgrade in next)
        {
            upgrades.Complete(upgrade);
            logs.Note(reward, sourceType, "global_upgrade", 1, upgrade.LogName, upgrades.CompletedAmount);
        }
        return next;
    }
}
