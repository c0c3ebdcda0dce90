namespace Offers;

/// <summary>What saved boosters have in common.</summary>
static class BoosterClocks
{
    /// <summary>When something ends that was saved with the time that it had left. A clock that was wrong then makes it no longer.</summary>
    public static DateTime EndOf(this IGameClock clock, DateTime saved, double secondsLeft) =>
        (saved < clock.Now ? saved : clock.Now).AddSeconds(secondsLeft);

    public static void OnBoosterActivated(this MAnalytics analytics, string type, TimeSpan duration, float multiplier, int count) =>
        analytics.Send("booster_activated", ("type", type), ("duration", (int)duration.TotalSeconds), ("multiplier", multiplier), ("user_count_activation", count));
}
