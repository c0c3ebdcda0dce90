using R3;

namespace Game;

/// <summary>The state and the remaining time that every countdown shows.</summary>
abstract class Countdown : ICountdown
{
    readonly ReactiveProperty<CountdownState> _state = new();
    readonly ReactiveProperty<TimeSpan> _remaining = new();
    readonly Subject<Unit> _ended = new();

    public ReadOnlyReactiveProperty<CountdownState> State => _state;
    public bool IsActive => State.CurrentValue is CountdownState.Running or CountdownState.Paused;
    public ReadOnlyReactiveProperty<TimeSpan> Remaining => _remaining;
    public Observable<Unit> Ended => _ended;

    public virtual void Dispose()
    {
        _state.Dispose();
        _remaining.Dispose();
        _ended.Dispose();
    }

    /// <summary>Followers see the time first, then the state.</summary>
    protected void Show(CountdownState state, TimeSpan remaining)
    {
        if (_state.IsDisposed)
            return;
        _remaining.Value = CeilToSeconds(remaining);
        _state.Value = state;
    }

    protected void ShowEnd()
    {
        Show(CountdownState.Ended, TimeSpan.Zero);
        _ended.OnNext(Unit.Default);
    }

    static TimeSpan CeilToSeconds(TimeSpan time)
    {
        if (time <= TimeSpan.Zero)
            return TimeSpan.Zero;
        var over = time.Ticks % TimeSpan.TicksPerSecond;
        return over == 0 || time > TimeSpan.MaxValue - TimeSpan.FromSeconds(1) ? time : new(time.Ticks - over + TimeSpan.TicksPerSecond);
    }
}
