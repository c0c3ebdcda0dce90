namespace Offers;

/// <summary>Tells the event log that a booster was started.</summary>
static class BoosterAnalytics
{
    public static void OnBoosterActivated(this MAnalytics analytics, string type, TimeSpan duration, float multiplier, int count) =>
        analytics.Send("booster_activated", ("type", type), ("duration", (int)duration.TotalSeconds), ("multiplier", multiplier), ("user_count_activation", count));
}
