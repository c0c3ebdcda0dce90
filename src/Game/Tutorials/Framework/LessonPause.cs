using R3;

namespace Game;

/// <summary>
/// Gives the player time with one new thing before he is shown the next. It goes by the clock: whoever was away for so long comes back
/// to something new, and a restart makes nothing shorter or longer.
/// </summary>
public sealed class LessonPause(FairClock time, ClocksService clocks, QueuedEventsController queue, MUI ui, MRemoteConfig remote)
{
    /// <summary>Seconds in which he looks around after his return.</summary>
    const int Arrival = 30;

    int _due;

    /// <summary>He is being shown something, has just been, or will be as soon as he has had his time.</summary>
    public bool IsTaken => _due > 0 || !IsOver;

    /// <summary>Fires once, when he has had his time and the road has been his for a while.</summary>
    public Observable<Unit> Over => Quiet(Arrival).Where(_ => IsOver).Take(1).Do(onSubscribe: () => _due++, onDispose: () => _due--);

    /// <summary>Fires each second in which he has been on the road for so long, and nothing has taken the screen from him.</summary>
    public Observable<Unit> Quiet(int seconds) => clocks.Seconds.AsUnitObservable()
        .Scan(0, (free, _) => queue is { HasCurrentEvent: false, HasPendingEvents: false } && !ui.IsRoadLeft ? free + 1 : 0)
        .Where(free => free >= seconds).AsUnitObservable();

    bool IsOver => time.GetLeft(PrefKeys.LastLesson, TimeSpan.FromMinutes(remote.GetDoubleValue(RemoteConfigNames.LessonPauseMinutes))) == TimeSpan.Zero;

    /// <summary>For as long as he is shown something.</summary>
    public IDisposable Take()
    {
        _due++;
        return Disposable.Create(() => _due--);
    }

    /// <summary>He has just been shown something.</summary>
    public void Begin() => time.Begin(PrefKeys.LastLesson);
}
