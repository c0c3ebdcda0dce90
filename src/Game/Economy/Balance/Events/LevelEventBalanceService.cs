using Engine;

namespace Game;

/// <summary>Finds the balance of events with a level of their own: what a server has sent under the event's key, or what came with the game.</summary>
public sealed class LevelEventBalanceService(MRemoteConfig remote)
{
    static readonly Logger Log = Logger.For<LevelEventBalanceService>();

    readonly Dictionary<(LevelEventType, string), LevelEventBalanceConfig> _known = [];

    /// <summary>The same object each time.</summary>
    /// <param name="key">The balance key that the live event names; empty for what came with the game.</param>
    /// <param name="stations">The level's stations in build order.</param>
    public LevelEventBalanceConfig GetBalanceConfig(LevelEventType type, string key, IReadOnlyList<StationId> stations) =>
        _known.TryGetValue((type, key), out var known) ? known : _known[(type, key)] = Sent(type, key, stations) ?? Packaged(type, stations);

    LevelEventBalanceConfig? Sent(LevelEventType type, string key, IReadOnlyList<StationId> stations)
    {
        var text = key.Length > 0 ? remote.GetFeatureFlagString(key) : "";
        if (text.Length == 0 || MRemoteConfig.IsJsonEmpty(text))
            return null;
        try
        {
            var sent = LevelEventBalanceConfig.Read(text, stations);
            return IsCorrupted(type, sent.ConfigVersion) ? null : sent;
        }
        catch (Exception error)
        {
            Log.Error(error, $"The balance {key} of {type} is no good");
            return null;
        }
    }

    bool IsCorrupted(LevelEventType type, int version) =>
        Records.FromText<ListWrapper<Pair<LevelEventType, List<int>>>>(remote.GetFeatureFlagString("corrupted_level_event_balances"))
            .List.Exists(pair => pair.Key == type && pair.Value.Contains(version));

    static LevelEventBalanceConfig Packaged(LevelEventType type, IReadOnlyList<StationId> stations) =>
        LevelEventBalanceConfig.Read(new AssetLibrary(Log.Error).Load<string>($"balance/level_event_{type}.json") ?? "", stations);
}
