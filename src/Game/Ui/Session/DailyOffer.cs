namespace Game;

/// <summary>
/// Of all offers, one opens by itself a day at most: in the day's first visit, once the player knows his way around, and only where
/// nothing else is new or waits for the screen. What didn't get its turn isn't kept; the next day chooses anew.
/// </summary>
public sealed class DailyOffer(Visits visits, QueuedEventsController queue)
{
    const int FirstDay = 4;

    /// <summary>This visit has shown some news already.</summary>
    internal bool IsAfterNews { get; set; }

    /// <summary>True for the one that may open now.</summary>
    public bool TryTake()
    {
        if (visits.Day < FirstDay || visits.Number > 1 || IsAfterNews || queue.HasPendingEvents || PrefsManager.GetInt(PrefKeys.LastDailyOffer) == visits.Day)
            return false;
        PrefsManager.SetInt(PrefKeys.LastDailyOffer, visits.Day);
        return true;
    }
}
