namespace Events;

/// <summary>All events with a level of their own, as the player has them now.</summary>
public sealed class LevelEvents(EventCalendar calendar, IEnumerable<LevelEvent> events, Whereabouts player) : IRunningLevelEvents
{
    public IReadOnlyList<LevelEvent> All { get; } = [.. events];

    /// <summary>The event that is on. There is only one at a time.</summary>
    public LevelEvent? Open => All.FirstOrDefault(one => Of(one).State.CurrentValue == CalendarEventState.Active);

    /// <summary>The event that the player may visit, whether or not he has been there.</summary>
    public IEnumerable<RunningLevelEvent> Running =>
        from one in All
        let live = Of(one)
        where live is { State.CurrentValue: CalendarEventState.Active, Run: not null }
        select new RunningLevelEvent(one.Type, live.Run!.EvtId, TimeSpan.FromSeconds(live.SecondsLeft.CurrentValue));

    /// <summary>The event to which this level belongs, also while the player is already on his way home.</summary>
    public LevelEvent? Here { get; } = player.Event as LevelEvent;

    public LiveEvent Of(LevelEvent one) => calendar.Of(one.Definition);
}
