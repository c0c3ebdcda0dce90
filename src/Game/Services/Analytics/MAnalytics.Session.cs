namespace Game;

public sealed partial class MAnalytics
{
    /// <summary>A new session begins.</summary>
    public void OnAwake(GameStats stats)
    {
        stats.SetSessionNumber(stats.SessionNumber + 1);
        Send("app_open",
            ("session", stats.SessionNumber), ("version", Runtime.Current.Host.AppVersion),
            ("install_version", PlayerVersionRecorder.IsEmpty ? "0.0.0" : PlayerVersionRecorder.FirstVersion), ("level", stats.LevelNumber));
        Send("currency_snapshot",
            from currency in CurrencyStatsData.AllCurrencyStats
            let amount = stats.Get(currency.Key).CurrentAmount
            where amount > 0
            select (currency.Value.AnalyticsName, (object?)amount));
    }

    /// <summary>The player is about to see the level.</summary>
    public void OnLoadingEnded() => Send("loading_end", ("realtime_since", Math.Round(_clock.RealTime, 1)));

    /// <summary>A feature has come into the player's life.</summary>
    public void OnFirst(string feature, int day, int visit, double minute, int level) =>
        Send("first", ("feature", feature), ("day", day), ("visit", visit), ("minute", minute), ("level", level));

    public void OnLevelStart(int number) => Send("level_start", ("level_id", number));
    public void OnLevelCompletedInOneDay(int number) => Send("level_completed_in_one_day", ("level_id", number));
    /// <param name="cars">What of it the player's own cars have added.</param>
    public void OnLevelIncome(int number, double total, double cars) =>
        Send("level_income", ("level_id", number), ("total_income", total), ("autopark_income", cars));
    public void OnZoneUnlocked(int zone) => Send("zone_unlocked", ("zone_id", zone));
    public void OnStationBuilt(StationType station) => Send("station_built", ("station_id", station));

    public void OnStationUpgraded(int level, StationType station, bool isRenovation) =>
        Send("station_upgraded", ("level_id", level), ("station_id", station), ("is_renovation", isRenovation));

    /// <param name="place">In the event's race, once it is known.</param>
    public void OnLiveopsEventInteraction(int run, string externalId, string type, string settingsId, int place) =>
        Send("liveops_event_interaction", ("event_id", run), ("external_id", externalId), ("interaction_type", type), ("settings_id", settingsId), ("place", place));

    public void OnLiveOpsInteraction(string type, string action, string details) =>
        Send("liveops_interaction", ("type", type), ("action", action), ("details", details));
}
