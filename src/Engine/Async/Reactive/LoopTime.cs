namespace Engine;

/// <summary>
/// The real time of the game that runs on the calling thread. Its timers fire in that game's frames, so that a test or the
/// robot plays an hour of them in seconds.
/// </summary>
sealed class LoopTime : TimeProvider
{
    static TimeProvider Provider => Runtime.Running?.Clock.Provider ?? System;

    public override TimeZoneInfo LocalTimeZone => Provider.LocalTimeZone;
    public override long TimestampFrequency => Provider.TimestampFrequency;
    public override DateTimeOffset GetUtcNow() => Provider.GetUtcNow();
    public override long GetTimestamp() => Provider.GetTimestamp();

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(Runtime.Current, () => callback(state));
        timer.Change(dueTime, period);
        return timer;
    }

    sealed class Timer(Runtime game, Action callback) : ITimer
    {
        IDisposable? _running;
        double _due;
        TimeSpan _period;

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            Dispose();
            (_due, _period) = (game.Clock.RealTime + dueTime.TotalSeconds, period);
            if (dueTime != Timeout.InfiniteTimeSpan)
                _running = game.Loop.On(Phase.Waits, Check, nameof(LoopTime));
            return true;
        }

        /// <summary>Fires the timer once a frame at most. Rounds that a long sleep has missed are left out.</summary>
        void Check()
        {
            var now = game.Clock.RealTime + 1e-6;
            if (now < _due)
                return;
            if (_period <= TimeSpan.Zero)
                Dispose();
            else
                _due += _period.TotalSeconds * (Math.Floor((now - _due) / _period.TotalSeconds) + 1);
            callback();
        }

        public void Dispose()
        {
            _running?.Dispose();
            _running = null;
        }

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
