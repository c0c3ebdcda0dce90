using Engine;

namespace LiveOps;

/// <summary>
/// The time of the game for code that waits with plain tasks. It stands still within a frame, so that all who look see
/// the same moment, and its timers fire as a frame begins, also when a test or the robot plays an hour in seconds.
/// </summary>
public sealed class FrameTime : TimeProvider
{
    readonly Clock _clock;
    readonly Lock _lock = new();
    readonly List<Timer> _timers = [], _due = [];

    // Other threads look at the time as well, so both must be read in one piece.
    long _utcTicks;
    double _seconds;

    public FrameTime(Runtime runtime)
    {
        _clock = runtime.Clock;
        Advance();
        runtime.Loop.On(Phase.Input, Advance, nameof(FrameTime));
    }

    public override TimeZoneInfo LocalTimeZone => _clock.Provider.LocalTimeZone;
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override DateTimeOffset GetUtcNow() => new(Interlocked.Read(ref _utcTicks), TimeSpan.Zero);
    public override long GetTimestamp() => (long)(Volatile.Read(ref _seconds) * TimeSpan.TicksPerSecond);

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(this, callback, state);
        timer.Change(dueTime, period);
        return timer;
    }

    void Advance()
    {
        Interlocked.Exchange(ref _utcTicks, _clock.UtcNow.Ticks);
        _seconds = _clock.RealTime;
        _due.Clear();
        lock (_lock)
            foreach (var timer in _timers)
                if (timer.IsDue(_seconds))
                    _due.Add(timer);

        // One timer may stop or put off the next.
        foreach (var timer in _due)
            if (timer.IsDue(_seconds))
                timer.Fire();
    }

    sealed class Timer(FrameTime time, TimerCallback callback, object? state) : ITimer
    {
        double _due;
        TimeSpan _period;

        public bool IsDue(double seconds) => seconds >= _due;

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            lock (time._lock)
            {
                time._timers.Remove(this);
                (_due, _period) = (dueTime < TimeSpan.Zero ? double.PositiveInfinity : time._seconds + dueTime.TotalSeconds, period);
                if (dueTime >= TimeSpan.Zero)
                    time._timers.Add(this);
            }
            return true;
        }

        public void Fire()
        {
            Change(_period > TimeSpan.Zero ? _period : Timeout.InfiniteTimeSpan, _period);
            callback(state);
        }

        public void Dispose() => Change(Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);

        public ValueTask DisposeAsync()
        {
            Dispose();
            return ValueTask.CompletedTask;
        }
    }
}
