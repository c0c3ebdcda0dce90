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

    sealed class SlowlyChangingLevelStatsJson
    {
        public Dictionary<StationType, UpgradedStationStat> UpgradedStationStats = [];
    }

    sealed class UpgradedStationStat
    {
        public ReactiveProperty<int> UpgradedLevelNumber = new();
    }
}
