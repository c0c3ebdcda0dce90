using Engine;

namespace Game;

/// <summary>The state of the campaign's level. What is saved of it can also be asked while no level runs.</summary>
public sealed class CoreLevelStats(ILevelFacts level, Linker scene) : MLevelStats(LevelKeys.Core, level, scene)
{
    /// <summary>Nothing built yet on the first level.</summary>
    public static bool IsNewPlayer =>
        PrefsManager.GetInt(PrefKeys.LevelNumber) == 0 && IsCoreLevelProgressEmpty(StationType.GasStation);

    public static bool IsCoreLevelProgressEmpty(StationType type) => GetCoreStationLevel(type) < 1;

    public static int GetCoreStationLevel(StationType type) =>
        SavedStations.GetValueOrDefault(type)?.UpgradedLevelNumber ?? 0;

    /// <summary>The number of stations built on the level, or -1 before the first level has begun.</summary>
    public static int GetZoneIDStatic() =>
        PrefsManager.HasKey(LevelKeys.Core.Slow) ? SavedStations.Values.Count(station => station.UpgradedLevelNumber > 0) : -1;

    static Dictionary<StationType, UpgradedStationStatNew> SavedStations =>
        PrefsManager.GetRecord<SlowlyChangingLevelStatsJsonNew>(LevelKeys.Core.Slow).UpgradedStationStats;
}
