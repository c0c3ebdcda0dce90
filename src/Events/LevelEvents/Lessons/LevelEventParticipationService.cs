namespace Events;

/// <summary>
/// Whether the player knows how events with a level of their own work. Each run that he enters counts once. After three weeks without such an event
/// he counts as new again, and gets the lessons once more.
/// </summary>
sealed class LevelEventParticipationService(LevelEvents events, FairClock time)
{
    static readonly TimeSpan Memory = TimeSpan.FromDays(21);

    enum LevelEventFtueSegment { Unknown, New, Experienced }

    /// <summary>How many runs the player has entered.</summary>
    public int ParticipationCount => PrefsManager.GetInt(LessonKeys.Visits);

    /// <summary>The player has just come to a run that he hadn't entered before.</summary>
    public bool IsFirstVisit { get; private set; }

    public bool IsNewPlayer => PrefsManager.GetInt(LessonKeys.Segment) != (int)LevelEventFtueSegment.Experienced;

    internal void OnAwake()
    {
        if (events.Here is { } here)
            TryRegisterEntry(here.Run);
    }

    internal void TryRegisterEntry(int run)
    {
        if (PrefsManager.HasKey(LessonKeys.Run) && PrefsManager.GetInt(LessonKeys.Run) == run)
            return;
        IsFirstVisit = true;
        PrefsManager.Together(() =>
        {
            var hasForgotten = ParticipationCount > 0 && time.GetLeft(LessonKeys.LastVisit, Memory) == TimeSpan.Zero;
            if (hasForgotten)
                foreach (var lesson in LessonKeys.All)
                    PrefsManager.DeleteKey(lesson);
            PrefsManager.SetInt(LessonKeys.Segment, (int)(ParticipationCount == 0 || hasForgotten ? LevelEventFtueSegment.New : LevelEventFtueSegment.Experienced));
            PrefsManager.SetInt(LessonKeys.Visits, ParticipationCount + 1);
            PrefsManager.SetInt(LessonKeys.Run, run);
            time.Begin(LessonKeys.LastVisit);
        });
    }
}
