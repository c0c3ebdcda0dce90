namespace Game;

/// <summary>The documents of one event. They are tuned together, so they are taken together or not at all.</summary>
/// <param name="SlotMachineConfig">Null for an event whose slot machine has reels.</param>
/// <param name="SpinningSlotMachineConfig">Null for all others.</param>
public sealed record LevelEventBalances(
    LevelEventBalanceConfig Config, RemoteSlotMachineConfig? SlotMachineConfig = null, RemoteSpinningSlotMachineConfig? SpinningSlotMachineConfig = null)
{
    /// <summary>As they came with the game: "tanks_balance", and "tanks_machine" beside it.</summary>
    /// <param name="name">With which the names of the documents begin.</param>
    /// <param name="hasReels">The event's machine is one with reels. None: it has no machine.</param>
    public static LevelEventBalances Packaged(string name, LevelPlan plan, bool? hasReels = false)
    {
        var level = new LevelEventBalances(LevelEventBalanceConfig.Read(Read("balance"), [.. plan.Plots.Select(plot => plot.Business)]));
        return hasReels switch
        {
            null => level,
            true => level with { SpinningSlotMachineConfig = RemoteSpinningSlotMachineConfig.Read(Read("machine")) },
            _ => level with { SlotMachineConfig = RemoteSlotMachineConfig.Read(Read("machine")) },
        };

        string Read(string part) => BalanceDocument.Packaged($"{name}_{part}") is { Length: > 0 } text ? text
            : throw new InvalidDataException($"Add {name}_{part}.json to assets/balance: the event can't be played without its numbers");
    }

    /// <summary>Those that hold now, which needn't be the document's own.</summary>
    public IReadOnlyList<LevelEventBattlePassTier> BattlePassTierConfigs => OtherTiers() ?? Config.BattlePassTierConfigs;

    public IReadOnlyList<LevelEventLeaderboardReward> LeaderboardRewards { get; private init; } = Config.LeaderboardRewards;

    internal Func<IReadOnlyList<LevelEventBattlePassTier>?> OtherTiers { get; init; } = () => null;

    /// <summary>For an event that is over: with what was saved when the player earned his rewards. Null leaves either as it is.</summary>
    public LevelEventBalances WithSnapshot(IReadOnlyList<LevelEventBattlePassTier>? tiers, IReadOnlyList<LevelEventLeaderboardReward>? leaderboard) =>
        this with { OtherTiers = () => tiers ?? OtherTiers(), LeaderboardRewards = leaderboard ?? LeaderboardRewards };
}
