namespace Events;

/// <summary>When the runs end that the player has seen begin. It is known at once when the game starts, before the backend answers.</summary>
sealed class RunningEvents
{
    /// <summary>In ticks of universal time, by the event's external id. A run stands here until its end was told.</summary>
    public Dictionary<string, long> Ends = [];

    public void Save() => PrefsManager.SetRecord(CalendarKeys.RunningEvents, this);
}
