namespace Events;

/// <summary>What the player did in the last run of each event, by the event's external id. A new run clears it.</summary>
sealed class EventDiary
{
    /// <summary>Events in which he has taken part.</summary>
    public HashSet<string> Joined = [];

    /// <summary>What he has won in each, including what waits in his mailbox.</summary>
    public Dictionary<string, List<Reward>> Won = [];

    /// <summary>Events that are over, but whose closing popup he hasn't seen.</summary>
    public List<string> Over = [];

    public static EventDiary Saved => PrefsManager.GetRecord<EventDiary>(CalendarKeys.Diary);

    public static void Note(Action<EventDiary> change) => PrefsManager.Together(() =>
    {
        var diary = Saved;
        change(diary);
        PrefsManager.SetRecord(CalendarKeys.Diary, diary);
    });

    public void Forget(string externalId)
    {
        Joined.Remove(externalId);
        Won.Remove(externalId);
        Over.Remove(externalId);
    }
}
