namespace Events;

/// <summary>What the player has had of the last run of each event, by the event's external id. A new run begins without it.</summary>
sealed class EventDiary
{
    /// <summary>He has taken part.</summary>
    public HashSet<string> Joined = [];

    /// <summary>What he has won there, also what waits in his mailbox.</summary>
    public Dictionary<string, List<Reward>> Won = [];

    /// <summary>Those that are over, and haven't told him so.</summary>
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
