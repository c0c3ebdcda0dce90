namespace Game;

/// <summary>The documents of one event.</summary>
/// <param name="SlotMachineConfig">Null for an event whose slot machine has reels.</param>
/// <param name="SpinningSlotMachineConfig">Null for all others.</param>
public sealed record LevelEventBalances(
    LevelEventBalanceConfig Config, RemoteSlotMachineConfig? SlotMachineConfig = null, RemoteSpinningSlotMachineConfig? SpinningSlotMachineConfig = null)
{
    /// <summary>As they came with the game: "tanks_balance", and "tanks_machine" beside it. What a server sends is laid over them.</summary>
    /// <param name="name">With which the names of the documents begin.</param>
    /// <param name="hasReels">The event's machine is one with reels. None: it has no machine.</param>
    public static LevelEventBalances Read(string name, LevelPlan plan, bool? hasReels = false, string sent = "", string sentMachine = "") =>
        new(LevelEventBalanceConfig.Read($"{name}_balance", sent, [.. plan.Plots.Select(plot => plot.Business)]),
            hasReels is false ? RemoteSlotMachineConfig.Read($"{name}_machine", sentMachine) : null,
            hasReels is true ? RemoteSpinningSlotMachineConfig.Read($"{name}_machine", sentMachine) : null);

    /// <summary>Those that hold now, which needn't be the document's own.</summary>
    public IReadOnlyList<LevelEventBattlePassTier> BattlePassTierConfigs => OtherTiers() ?? Config.BattlePassTierConfigs;

    public IReadOnlyList<LevelEventLeaderboardReward> LeaderboardRewards { get; private init; } = Config.LeaderboardRewards;

    internal Func<IReadOnlyList<LevelEventBattlePassTier>?> OtherTiers { get; init; } = () => null;

    /// <summary>For an event that is over: with what was saved when the player earned his rewards. Null leaves either as it is.</summary>
    public LevelEventBalances WithSnapshot(IReadOnlyList<LevelEventBattlePassTier>? tiers, IReadOnlyList<LevelEventLeaderboardReward>? leaderboard) =>
        this with { OtherTiers = () => tiers ?? OtherTiers(), LeaderboardRewards = leaderboard ?? LeaderboardRewards };
}
