using R3;

namespace Game;

sealed class CountdownTimer : Countdown, ICountdownTimer
{
    static readonly TimeSpan Jitter = TimeSpan.FromSeconds(2);

    readonly IGameClock _clock;
    readonly Observable<DateTime> _ticks;
    readonly IDisposable _pauseWhile;
    readonly Subject<Unit> _setBack = new();
    readonly bool _endsOnDate;
    IDisposable? _ticking;
    TimeSpan _left;
    bool _isPausedByHand;
    bool _isPausedFromOutside;

    /// <param name="pauseWhile">The timer stands still while the last value is true.</param>
    /// <param name="endsOnDate">Whether the timer keeps its end when the clock is set back. Otherwise it keeps the time that is left.</param>
    public CountdownTimer(IGameClock clock, Observable<DateTime> ticks, Observable<bool> pauseWhile, bool endsOnDate = false)
    {
        (_clock, _ticks, _endsOnDate) = (clock, ticks, endsOnDate);
        _pauseWhile = pauseWhile.Subscribe(isPaused =>
        {
            _isPausedFromOutside = isPaused;
            PauseOrResume();
        });
    }

    public DateTime EndTime { get; private set; }

    public Observable<Unit> Resumed =>
        State.Pairwise()
            .Where(states => states is (CountdownState.Paused, CountdownState.Running))
            .Select(_ => Unit.Default)
            .Merge(_setBack);

    public bool Start(TimeSpan duration) => Start(Shift(_clock.Now, duration));

    public bool Start(DateTime end)
    {
        EndTime = end;
        _isPausedByHand = false;
        _left = end - _clock.Now;
        if (_left <= TimeSpan.Zero)
        {
            StopTicking();
            Show(CountdownState.Ended, TimeSpan.Zero);
            return false;
        }
        Run();
        return true;
    }

    public void SetEnd(DateTime end)
    {
        if (IsActive)
            Move(end, end - _clock.Now);
        else
            Start(end);
    }

    public void Add(TimeSpan time)
    {
        var end = Shift(IsActive ? EndTime : _clock.Now, time);
        if (State.CurrentValue == CountdownState.Paused)
            Move(end, _left + (end - EndTime));
        else
            SetEnd(end);
    }

    public void Pause()
    {
        _isPausedByHand = IsActive;
        PauseOrResume();
    }

    public void Resume()
    {
        _isPausedByHand = false;
        PauseOrResume();
    }

    public void Stop()
    {
        StopTicking();
        Show(CountdownState.Idle, TimeSpan.Zero);
    }

    public void Complete()
    {
        if (IsActive)
            Move(_clock.Now, TimeSpan.Zero);
    }

    public override void Dispose()
    {
        StopTicking();
        _pauseWhile.Dispose();
        _setBack.Dispose();
        base.Dispose();
    }

    /// <summary>Runs towards the end, unless something holds the timer from the start.</summary>
    void Run()
    {
        _ticking ??= _ticks.Subscribe(Tick);
        Show(CountdownState.Running, _left);
        PauseOrResume();
    }

    void PauseOrResume()
    {
        var isHeld = _isPausedByHand || _isPausedFromOutside;
        if (isHeld && State.CurrentValue == CountdownState.Running)
        {
            Tick(_clock.Now);
            if (State.CurrentValue != CountdownState.Running)
                return;
            StopTicking();
            Show(CountdownState.Paused, _left);
        }
        else if (!isHeld && State.CurrentValue == CountdownState.Paused)
        {
            EndTime = Shift(_clock.Now, _left);
            Run();
        }
    }

    void Tick(DateTime now)
    {
        var isSetBack = !_endsOnDate && EndTime - now > _left + Jitter;
        var end = isSetBack ? Shift(now, _left) : EndTime;
        Move(end, end - now);
        if (isSetBack)
            _setBack.OnNext(Unit.Default);
    }

    void Move(DateTime end, TimeSpan left)
    {
        (EndTime, _left) = (end, left);
        if (left > TimeSpan.Zero)
        {
            Show(State.CurrentValue, left);
            return;
        }
        StopTicking();
        ShowEnd();
    }

    void StopTicking()
    {
        _ticking?.Dispose();
        _ticking = null;
    }

    /// <summary>Adds the times. Beyond the range of dates, the result is the last or the first date.</summary>
    static DateTime Shift(DateTime time, TimeSpan by)
    {
        if (by > DateTime.MaxValue - time)
            return DateTime.MaxValue;
        return by < DateTime.MinValue - time ? DateTime.MinValue : time + by;
    }
}
