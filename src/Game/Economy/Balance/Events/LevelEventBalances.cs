namespace Game;

/// <summary>The documents of one event. They are tuned together, so they are taken together or not at all.</summary>
/// <param name="SlotMachineConfig">Null for an event without a slot machine.</param>
public sealed record LevelEventBalances(LevelEventBalanceConfig Config, RemoteSlotMachineConfig? SlotMachineConfig = null)
{
    /// <summary>Those that hold now, which needn't be the document's own.</summary>
    public IReadOnlyList<LevelEventBattlePassTier> BattlePassTierConfigs => OtherTiers() ?? Config.BattlePassTierConfigs;

    public IReadOnlyList<LevelEventLeaderboardReward> LeaderboardRewards { get; private init; } = Config.LeaderboardRewards;

    internal Func<IReadOnlyList<LevelEventBattlePassTier>?> OtherTiers { get; init; } = () => null;

    /// <summary>For an event that is over: with what was saved when the player earned his rewards. Null leaves either as it is.</summary>
    public LevelEventBalances WithSnapshot(IReadOnlyList<LevelEventBattlePassTier>? tiers, IReadOnlyList<LevelEventLeaderboardReward>? leaderboard) =>
        this with { OtherTiers = () => tiers ?? OtherTiers(), LeaderboardRewards = leaderboard ?? LeaderboardRewards };
}
