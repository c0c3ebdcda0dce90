using R3;

namespace Game;

/// <summary>The time that is left of an offer of managers. It doesn't end in the middle of an ad.</summary>
public sealed class ManagerOfferCountdown(ClocksService clocks) : IDisposable
{
    readonly ICountdownTimer _timer = clocks.CreateRealtime(GameClockId.LocalTime, tickUnderAds: false);
    readonly Subject<Unit> _overAlready = new();

    public ReadOnlyReactiveProperty<TimeSpan> Remaining => _timer.Remaining;

    /// <summary>Fires for an end that had passed from the start too.</summary>
    public Observable<Unit> Ended => _timer.Ended.Merge(_overAlready);

    public void Launch(DateTime end)
    {
        if (!_overAlready.IsDisposed && !_timer.Start(end))
            _overAlready.OnNext(Unit.Default);
    }

    public void Stop() => _timer.Stop();

    public void Dispose()
    {
        _timer.Dispose();
        _overAlready.Dispose();
    }
}
