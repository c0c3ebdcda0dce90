namespace Events;

/// <summary>Chooses the balance of events with a level of their own: what a server has sent under the event's keys, or what came with the event.</summary>
public sealed class LevelEventBalanceService(MRemoteConfig remote, Lazy<IEnumerable<IBattlePassTiersProvider>> tierProviders)
{
    static readonly Logger Log = Logger.For<LevelEventBalanceService>();

    readonly Dictionary<LevelEventType, LevelEventBalances> _running = [];
    readonly Dictionary<(LevelEventType, string), LevelEventBalances> _byKey = [];
    readonly Dictionary<LevelEventType, IReadOnlyList<LevelEventBattlePassTier>> _snapshots = [];

    /// <summary>Of the event that runs. The first answer holds until the level is left.</summary>
    /// <param name="balanceKeys">Those that the live event names: of its level, then of its slot machine.</param>
    public LevelEventBalances GetBalances(LevelEventType type, IReadOnlyList<string> balanceKeys, LevelEventBalances packaged)
    {
        if (_running.TryGetValue(type, out var known))
            return known;
        var slotMachineKey = packaged is { SlotMachineConfig: null, SpinningSlotMachineConfig: null } ? null : balanceKeys.ElementAtOrDefault(1) ?? "";
        var chosen = Sent(type, balanceKeys.FirstOrDefault(""), slotMachineKey, packaged) ?? packaged;
        return _running[type] = chosen with { OtherTiers = () => _snapshots.GetValueOrDefault(type) ?? Provided(type, chosen) };
    }

    /// <summary>Of any run of an event, to show what it pays.</summary>
    public LevelEventBalances GetBalancesByKey(LevelEventType type, string key, Func<LevelEventBalances> packaged)
    {
        if (_byKey.TryGetValue((type, key), out var known))
            return known;
        var own = packaged();
        var chosen = Sent(type, key, slotMachineKey: null, own) ?? own;
        return _byKey[(type, key)] = chosen with { OtherTiers = () => Provided(type, chosen) };
    }

    /// <summary>A pass that is bought after its event has ended pays the tiers that were saved then.</summary>
    public void SetBattlePassSnapshot(LevelEventType type, IReadOnlyList<LevelEventBattlePassTier> tiers) => _snapshots[type] = tiers;

    public void ClearBattlePassSnapshot(LevelEventType type) => _snapshots.Remove(type);

    IReadOnlyList<LevelEventBattlePassTier>? Provided(LevelEventType type, LevelEventBalances balances) =>
        tierProviders.Value.Select(provider => provider.GetTiers(type, balances.Config.BattlePassTierConfigs)).FirstOrDefault(tiers => tiers.Count > 0);

    /// <summary>Null when a document is missing or no good.</summary>
    LevelEventBalances? Sent(LevelEventType type, string key, string? slotMachineKey, LevelEventBalances packaged)
    {
        var (levelText, machineText) = (remote.GetDocument(key), slotMachineKey is null ? null : remote.GetDocument(slotMachineKey));
        if (levelText is "" || machineText is "")
            return null;
        try
        {
            var level = LevelEventBalanceConfig.Read(levelText, packaged.Config.Stations);
            return IsCorrupted(type, level.ConfigVersion) ? null
                : machineText is null ? new(level)
                : packaged.SpinningSlotMachineConfig is null ? new(level, RemoteSlotMachineConfig.Read(machineText))
                : new(level, SpinningSlotMachineConfig: RemoteSpinningSlotMachineConfig.Read(machineText));
        }
        catch (Exception error)
        {
            Log.Error(error, $"The balance {key} of {type} is no good");
            return null;
        }
    }

    bool IsCorrupted(LevelEventType type, int version) =>
        Records.FromText<ListWrapper<Pair<LevelEventType, List<int>>>>(remote.GetDocument("corrupted_level_event_balances"))
            .List.Exists(pair => pair.Key == type && pair.Value.Contains(version));
}
