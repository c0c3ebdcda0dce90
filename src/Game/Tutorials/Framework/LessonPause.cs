using R3;

namespace Game;

/// <summary>
/// Gives players time with one new thing before they are shown the next. It goes by the clock: after a long enough break, something new
/// waits for them, and a restart makes the pause neither shorter nor longer.
/// </summary>
public sealed class LessonPause(FairClock time, ClocksService clocks, QueuedEventsController queue, MUI ui, MRemoteConfig remote)
{
    /// <summary>Seconds in which players look around when they come back to the road.</summary>
    const int Arrival = 30;

    int _due;

    /// <summary>Whether the player is being shown something, has just been, or will be once the pause is over.</summary>
    public bool IsTaken => _due > 0 || !IsOver;

    /// <summary>Fires once, when the pause is over and the player has been on the road for a while.</summary>
    public Observable<Unit> Over => Quiet(Arrival).Where(_ => IsOver).Take(1).Do(onSubscribe: () => _due++, onDispose: () => _due--);

    /// <summary>Fires each second, once the player has been on the road for so many seconds and nothing has taken the screen meanwhile.</summary>
    public Observable<Unit> Quiet(int seconds) => clocks.Seconds.AsUnitObservable()
        .Scan(0, (free, _) => queue is { HasCurrentEvent: false, HasPendingEvents: false } && !ui.IsRoadLeft ? free + 1 : 0)
        .Where(free => free >= seconds).AsUnitObservable();

    bool IsOver => time.GetLeft(PrefKeys.LastLesson, TimeSpan.FromMinutes(remote.GetDoubleValue(RemoteConfigNames.LessonPauseMinutes))) == TimeSpan.Zero;

    /// <summary>Held for as long as the player is shown something.</summary>
    public IDisposable Take()
    {
        _due++;
        return Disposable.Create(() => _due--);
    }

    /// <summary>The player has just been shown something: the pause begins.</summary>
    public void Begin() => time.Begin(PrefKeys.LastLesson);
}
