namespace Events;

/// <summary>What the calendar saves of all events together.</summary>
static class CalendarKeys
{
    [StringPrefKey("EvtsRun")] public const string RunningEvents = "RunningEvents";
    [StringPrefKey("EvtsDry")] public const string Diary = "EventDiary";
    [StringPrefKey("EvtsPst")] public const string PastRuns = "EventPastRuns";
}
