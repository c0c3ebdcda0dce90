namespace Game;

/// <summary>Reads the saved state of the campaign's level, also while no level is running.</summary>
public sealed partial class MLevelStats
{
    /// <summary>Nothing built yet on the first level.</summary>
    public static bool IsNewPlayer =>
        PrefsManager.GetInt(PrefKeys.LevelNumber) == 0 && IsCoreLevelProgressEmpty(StationType.GasStation);

    static SlowlyChangingLevelStatsJsonNew Saved => PrefsManager.GetRecord<SlowlyChangingLevelStatsJsonNew>(LevelKeys.Core.Slow);

    /// <summary>Whether the player has built the level's first business.</summary>
    public static bool HasBegun(LevelPlan level) => Saved.IsOf(level.Id) && !IsCoreLevelProgressEmpty(level.Plots[0].Business.Type);

    public static bool IsCoreLevelProgressEmpty(StationType type) => GetCoreStationLevel(type) < 1;

    public static int GetCoreStationLevel(StationType type) =>
        Saved.UpgradedStationStats.GetValueOrDefault(type)?.UpgradedLevelNumber ?? 0;

    /// <summary>The number of stations built on the level, or -1 before the first level has begun.</summary>
    public static int GetZoneIDStatic() =>
        PrefsManager.HasKey(LevelKeys.Core.Slow) ? Saved.UpgradedStationStats.Values.Count(station => station.UpgradedLevelNumber > 0) : -1;
}
