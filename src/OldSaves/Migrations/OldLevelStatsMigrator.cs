using R3;

namespace OldSaves;

/// <summary>The first versions saved all there is to know of a level. Only the stations' levels count; the rest comes back with the upgrades.</summary>
static class OldLevelStatsMigrator
{
    public static void TryMigrate() => PrefsManager.Together(() =>
    {
        if (!PrefsManager.HasKey(PrefKeys.SlowlyChangingDataKeyOld))
            return;
        var old = PrefsManager.GetRecord<SlowlyChangingLevelStatsJson>(PrefKeys.SlowlyChangingDataKeyOld).UpgradedStationStats;
        PrefsManager.SetRecord(PrefKeys.CoreLevelStatsSlow, new SlowlyChangingLevelStatsJsonNew
        {
            UpgradedStationStats = old.ToDictionary(
                station => station.Key, station => new UpgradedStationStatNew { UpgradedLevelNumber = station.Value.UpgradedLevelNumber.Value }),
        });
        PrefsManager.DeleteKey(PrefKeys.SlowlyChangingDataKeyOld);
    });

    /// <summary>
    /// Notes to which level the stations belong. If the campaign was shorter then, a player in a later round stands on another level today, and
    /// begins that one anew.
    /// </summary>
    public static void NameLevel() => PrefsManager.Together(() =>
    {
        var levels = PrefsManager.GetInt(PrefKeys.UniqueNumberOfLevels);
        if (levels <= 0)
            return;
        PrefsManager.DeleteKey(PrefKeys.UniqueNumberOfLevels);
        var saved = PrefsManager.GetRecord<SlowlyChangingLevelStatsJsonNew>(PrefKeys.CoreLevelStatsSlow);
        if (saved.LevelID.Length > 0 || saved.UpgradedStationStats.Count == 0)
            return;
        saved.LevelID = Campaign.Level(PrefsManager.GetInt(PrefKeys.LevelNumber) % levels).Id;
        PrefsManager.SetRecord(PrefKeys.CoreLevelStatsSlow, saved);
    });

    sealed class SlowlyChangingLevelStatsJson
    {
        public Dictionary<StationType, UpgradedStationStat> UpgradedStationStats = [];
    }

    sealed class UpgradedStationStat
    {
        public ReactiveProperty<int> UpgradedLevelNumber = new();
    }
}
