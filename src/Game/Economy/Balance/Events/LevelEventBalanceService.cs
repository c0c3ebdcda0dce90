using Engine;

namespace Game;

/// <summary>Finds the balance of events with a level of their own that a server has sent under the event's keys.</summary>
public sealed class LevelEventBalanceService(MRemoteConfig remote)
{
    static readonly Logger Log = Logger.For<LevelEventBalanceService>();

    readonly Dictionary<(LevelEventType, string), LevelEventBalances?> _known = [];

    /// <summary>The same object each time. Null when nothing good was sent: then what came with the event holds, for the level and its machine alike.</summary>
    /// <param name="key">The first balance key that the live event names.</param>
    /// <param name="slotMachineKey">The second; null for an event without a slot machine.</param>
    /// <param name="stations">The level's stations in build order.</param>
    public LevelEventBalances? GetSent(LevelEventType type, string key, string? slotMachineKey, IReadOnlyList<StationId> stations) =>
        _known.TryGetValue((type, key), out var known) ? known : _known[(type, key)] = Read(type, key, slotMachineKey, stations);

    LevelEventBalances? Read(LevelEventType type, string key, string? slotMachineKey, IReadOnlyList<StationId> stations)
    {
        if (IsMissing(key) || slotMachineKey is not null && IsMissing(slotMachineKey))
            return null;
        try
        {
            var level = LevelEventBalanceConfig.Read(remote.GetFeatureFlagString(key), stations);
            return IsCorrupted(type, level.ConfigVersion)
                ? null
                : new(level, slotMachineKey is null ? null : RemoteSlotMachineConfig.Read(remote.GetFeatureFlagString(slotMachineKey)));
        }
        catch (Exception error)
        {
            Log.Error(error, $"The balance {key} of {type} is no good");
            return null;
        }
    }

    bool IsMissing(string key) => remote.GetFeatureFlagString(key) is var text && (text.Length == 0 || MRemoteConfig.IsJsonEmpty(text));

    bool IsCorrupted(LevelEventType type, int version) =>
        Records.FromText<ListWrapper<Pair<LevelEventType, List<int>>>>(remote.GetFeatureFlagString("corrupted_level_event_balances"))
            .List.Exists(pair => pair.Key == type && pair.Value.Contains(version));
}

/// <summary>The documents of one event. They are tuned together, so they are taken together or not at all.</summary>
public sealed record LevelEventBalances(LevelEventBalanceConfig Config, RemoteSlotMachineConfig? SlotMachineConfig);
