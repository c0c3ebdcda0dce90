using R3;

namespace Game;

/// <summary>
/// Gives the player time with one new thing before he is shown the next. It goes by the clock: whoever was away for so long comes back
/// to something new, and a restart makes nothing shorter or longer.
/// </summary>
public sealed class LessonPause(FairClock time, ClocksService clocks, QueuedEventsController queue, MRemoteConfig remote)
{
    /// <summary>Fires once, when he has had his time and the screen is his: now, if that is so.</summary>
    public Observable<Unit> Over => clocks.Seconds.AsUnitObservable().Prepend(Unit.Default).Where(_ => IsOver).Take(1);

    bool IsOver => queue is { HasCurrentEvent: false, HasPendingEvents: false }
        && time.GetLeft(PrefKeys.LastLesson, TimeSpan.FromMinutes(remote.GetDoubleValue(RemoteConfigNames.LessonPauseMinutes))) == TimeSpan.Zero;

    /// <summary>He has just been shown something.</summary>
    public void Begin() => time.Begin(PrefKeys.LastLesson);
}
