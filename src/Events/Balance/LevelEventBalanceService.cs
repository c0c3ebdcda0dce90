namespace Events;

/// <summary>Lays what a server has sent for an event's level, and for its machine, over what came with the event. Either may be empty.</summary>
public delegate LevelEventBalances LevelEventReader(string level, string machine);

/// <summary>Chooses the balance of events with a level of their own: what a server has sent under the event's keys, or what came with the event.</summary>
public sealed class LevelEventBalanceService(MRemoteConfig remote, Lazy<IEnumerable<IBattlePassTiersProvider>> tierProviders)
{
    const string Corrupted = "corrupted_level_event_balances";

    readonly Dictionary<LevelEventType, LevelEventBalances> _running = [];
    readonly Dictionary<(LevelEventType, string), LevelEventBalances> _byKey = [];
    readonly Dictionary<LevelEventType, IReadOnlyList<LevelEventBattlePassTier>> _snapshots = [];

    /// <summary>The balance of the event that is on. It stays the same until the level is left.</summary>
    /// <param name="balanceKeys">The live event's keys: that of its level, then that of its slot machine.</param>
    public LevelEventBalances GetBalances(LevelEventType type, IReadOnlyList<string> balanceKeys, LevelEventReader read)
    {
        if (_running.TryGetValue(type, out var known))
            return known;
        var chosen = Choose(type, balanceKeys, read);
        return _running[type] = chosen with { OtherTiers = () => _snapshots.GetValueOrDefault(type) ?? Provided(type, chosen) };
    }

    /// <summary>The balance of any run of an event, to show what it pays.</summary>
    public LevelEventBalances GetBalancesByKey(LevelEventType type, string key, LevelEventReader read)
    {
        if (_byKey.TryGetValue((type, key), out var known))
            return known;
        var chosen = Choose(type, [key], read);
        return _byKey[(type, key)] = chosen with { OtherTiers = () => Provided(type, chosen) };
    }

    /// <summary>A pass that is bought after its event has ended pays the tiers that were saved then.</summary>
    public void SetBattlePassSnapshot(LevelEventType type, IReadOnlyList<LevelEventBattlePassTier> tiers) => _snapshots[type] = tiers;

    public void ClearBattlePassSnapshot(LevelEventType type) => _snapshots.Remove(type);

    IReadOnlyList<LevelEventBattlePassTier>? Provided(LevelEventType type, LevelEventBalances balances) =>
        tierProviders.Value.Select(provider => provider.GetTiers(type, balances.Config.BattlePassTierConfigs)).FirstOrDefault(tiers => tiers.Count > 0);

    LevelEventBalances Choose(LevelEventType type, IReadOnlyList<string> keys, LevelEventReader read)
    {
        var (level, machine) = (Sent(0), Sent(1));
        var chosen = read(level, machine);
        return level.Length > 0 && IsCorrupted(type, chosen.Config.ConfigVersion) ? read("", "") : chosen;

        string Sent(int place) => keys.ElementAtOrDefault(place) is { Length: > 0 } key ? remote.GetDocument(key) : "";
    }

    bool IsCorrupted(LevelEventType type, int version) =>
        BalanceDocument.ReadSent<ListWrapper<Pair<LevelEventType, List<int>>>>(Corrupted, remote.GetDocument(Corrupted), static (_, _) => { })
            ?.List.Exists(pair => pair.Key == type && pair.Value.Contains(version)) == true;
}
