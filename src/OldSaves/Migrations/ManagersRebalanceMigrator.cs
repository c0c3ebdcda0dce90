using System.Text.RegularExpressions;

namespace OldSaves;

/// <summary>Some levels have a taco stand today where they had a laundry. What the player has built in the laundry goes over to it.</summary>
static class ManagersRebalanceMigrator
{
    const StationType OldStation = StationType.Laundry, NewStation = StationType.Taco;

    static readonly Logger Log = new(nameof(ManagersRebalanceMigrator));

    public static void TryMigrate(LevelPlan level) => PrefsManager.Together(() =>
    {
        if (!Has(level, NewStation) || Has(level, OldStation))
            return;
        var saved = PrefsManager.GetRecord<SlowlyChangingLevelStatsJsonNew>(PrefKeys.CoreLevelStatsSlow);
        if (saved.UpgradedStationStats.ContainsKey(NewStation) || !saved.UpgradedStationStats.Remove(OldStation, out var station))
            return;
        // The laundry's managers have learned another trade.
        station.AssignedManagers.Clear();
        saved.UpgradedStationStats[NewStation] = station;
        PrefsManager.SetRecord(PrefKeys.CoreLevelStatsSlow, saved);
        ReplaceStationField(PrefKeys.ManagerContextOfferData, "_station");
        ReplaceStationField(PrefKeys.MiniOrdersActiveOrder, "_targetStation");
        // The balance that was kept for the level knows the laundry too.
        PrefsManager.DeleteKey(PrefKeys.LevelBalanceVersionKey);
        PrefsManager.DeleteKey(PrefKeys.LevelBalanceKey);
        PrefsManager.DeleteKey(PrefKeys.ManagerBalanceKey);
        PrefsManager.ForceSave();
        Log.Info($"{OldStation} progress moved to {NewStation}");
    });

    static bool Has(LevelPlan level, StationType station) => level.Plots.Any(plot => plot.Business.Type == station);

    static void ReplaceStationField(string key, string field)
    {
        if (PrefsManager.HasKey(key))
            PrefsManager.SetString(key, Regex.Replace(PrefsManager.GetString(key), $"(?<=\"{field}\":){OldStation:D}(?=[,}}])", $"{NewStation:D}"));
    }
}
