namespace Game;

/// <summary>The documents of one event.</summary>
/// <param name="SlotMachineConfig">Null for an event whose slot machine has reels.</param>
/// <param name="SpinningSlotMachineConfig">Null for all other events.</param>
public sealed record LevelEventBalances(
    LevelEventBalanceConfig Config, RemoteSlotMachineConfig? SlotMachineConfig = null, RemoteSpinningSlotMachineConfig? SpinningSlotMachineConfig = null)
{
    /// <summary>Reads the documents that came with the game, such as "tanks_balance" and "tanks_machine", with the server's laid over them.</summary>
    /// <param name="name">The beginning of the documents' names.</param>
    /// <param name="hasReels">Whether the event's slot machine has reels; null for an event without a machine.</param>
    public static LevelEventBalances Read(string name, LevelPlan plan, bool? hasReels = false, string sent = "", string sentMachine = "") =>
        new(LevelEventBalanceConfig.Read($"{name}_balance", sent, [.. plan.Plots.Select(plot => plot.Business)]),
            hasReels is false ? RemoteSlotMachineConfig.Read($"{name}_machine", sentMachine) : null,
            hasReels is true ? RemoteSpinningSlotMachineConfig.Read($"{name}_machine", sentMachine) : null);

    /// <summary>The tiers that are in force, which may come from a feature or the save instead of the document.</summary>
    public IReadOnlyList<LevelEventBattlePassTier> BattlePassTierConfigs => OtherTiers() ?? Config.BattlePassTierConfigs;

    public IReadOnlyList<LevelEventLeaderboardReward> LeaderboardRewards => Config.LeaderboardRewards;

    internal Func<IReadOnlyList<LevelEventBattlePassTier>?> OtherTiers { get; init; } = () => null;
}
