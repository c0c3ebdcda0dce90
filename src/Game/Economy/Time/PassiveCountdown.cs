using R3;

namespace Game;

/// <summary>Shows a remaining time that somebody else keeps. It runs again when there is time left again.</summary>
sealed class PassiveCountdown : Countdown
{
    readonly Func<TimeSpan> _read;
    readonly IDisposable _ticking;

    public PassiveCountdown(Observable<DateTime> ticks, Func<TimeSpan> read)
    {
        _read = read;
        Update();
        _ticking = ticks.Subscribe(_ => Update());
    }

    public override void Dispose()
    {
        _ticking.Dispose();
        base.Dispose();
    }

    void Update()
    {
        var remaining = _read();
        if (remaining > TimeSpan.Zero)
            Show(CountdownState.Running, remaining);
        else if (State.CurrentValue == CountdownState.Running)
            ShowEnd();
        else
            Show(CountdownState.Ended, TimeSpan.Zero);
    }
}
