namespace Game;

/// <summary>Reads the saved state of the campaign's level, also while no level is running.</summary>
public sealed partial class MLevelStats
{
    /// <summary>Nothing built yet on the first level.</summary>
    public static bool IsNewPlayer =>
        PrefsManager.GetInt(PrefKeys.LevelNumber) == 0 && IsCoreLevelProgressEmpty(StationType.GasStation);

    static Dictionary<StationType, UpgradedStationStatNew> SavedStations =>
        PrefsManager.GetRecord<SlowlyChangingLevelStatsJsonNew>(LevelKeys.Core.Slow).UpgradedStationStats;

    public static bool IsCoreLevelProgressEmpty(StationType type) => GetCoreStationLevel(type) < 1;

    public static int GetCoreStationLevel(StationType type) =>
        SavedStations.GetValueOrDefault(type)?.UpgradedLevelNumber ?? 0;

    /// <summary>The number of stations built on the level, or -1 before the first level has begun.</summary>
    public static int GetZoneIDStatic() =>
        PrefsManager.HasKey(LevelKeys.Core.Slow) ? SavedStations.Values.Count(station => station.UpgradedLevelNumber > 0) : -1;
}
