using Engine;

namespace Game;

/// <summary>
/// The time by which everything in the game waits: chests, commercials, boosters, new days, pay for an absence. Whoever sets the
/// machine's clock ahead and back gets nothing twice, and whoever had it wrong once waits no longer than anybody else.
/// <para>
/// To make the player wait, save when the wait began, never when it ends: <see cref="Begin"/> when he takes something, then
/// <see cref="GetLeft"/> or <see cref="IsNewDaySince"/>. A countdown of <see cref="ClocksService"/> on the local time goes by it too.
/// </para>
/// </summary>
public sealed class FairClock : IDisposable
{
    /// <summary>A clock that was set back is believed once the game has run with it for so long. Cheating at that pace earns less than playing.</summary>
    static readonly TimeSpan Doubt = TimeSpan.FromMinutes(5);

    /// <summary>Clocks are put right by a little all the time.</summary>
    static readonly TimeSpan Jitter = TimeSpan.FromSeconds(1);

    readonly Clock _machine;
    readonly State _state = Records.FromText<State>(PrefsManager.Device.GetString(PrefKeys.FairClock));
    double _readAt;

    public FairClock(Runtime game)
    {
        _machine = game.Clock;
        _readAt = _machine.RealTime;
        if (_state.Now == 0)
            _state.Now = _state.RightSince = _machine.UtcNow.Ticks;
        PrefsManager.Saving += Save;
    }

    /// <summary>Universal time. Until a clock that was set back is believed, only what the game itself has measured passes.</summary>
    public DateTime Now
    {
        get
        {
            var machine = _machine.UtcNow.Ticks;
            var measured = TimeSpan.FromSeconds(Math.Max(0, _machine.RealTime - _readAt)).Ticks;
            _readAt = _machine.RealTime;
            _state.Now += measured;
            if (machine > _state.Now - Jitter.Ticks)
                (_state.Now, _state.SetBackTo, _state.Doubted) = (machine, long.MaxValue, 0);
            else
            {
                _state.SetBackTo = Math.Min(_state.SetBackTo, machine);
                _state.Doubted += measured;
                if (_state.Doubted > Doubt.Ticks)
                    (_state.Now, _state.RightSince) = (machine, _state.SetBackTo);
            }
            return new(_state.Now, DateTimeKind.Utc);
        }
    }

    /// <summary>The same in the player's zone. He arrives in another one with the next midnight: otherwise each would bring him a new day.</summary>
    public DateTime LocalNow
    {
        get
        {
            var now = Now;
            if (ToLocal(now).Date.Ticks != _state.Today)
            {
                var offset = _machine.Provider.LocalTimeZone.GetUtcOffset(now).Ticks;
                _state.Today = new DateTime(now.Ticks + offset).Date.Ticks;
                _state.Zone = _machine.Provider.LocalTimeZone.GetUtcOffset(new DateTime(Math.Max(0, _state.Today - offset), DateTimeKind.Utc)).Ticks;
            }
            return ToLocal(now);
        }
    }

    public TimeSpan UntilMidnight => LocalNow is var now ? now.Date.AddDays(1) - now : default;

    /// <summary>A wait begins now.</summary>
    public void Begin(string key) => PrefsManager.SetTime(key, Now);

    /// <summary>A wait has held still for so long.</summary>
    public void Postpone(string key, TimeSpan pause)
    {
        if (GetBegin(key) is { } begin)
            PrefsManager.SetTime(key, begin + pause);
    }

    /// <summary>When the wait began, or null when it never did.</summary>
    public DateTime? GetBegin(string key)
    {
        if (PrefsManager.GetUtcTime(key) is { } saved && Correct(saved) is var begin && begin != saved)
            PrefsManager.SetTime(key, begin);
        return PrefsManager.GetUtcTime(key);
    }

    /// <summary>When a wait began that is saved as part of a record. What a wrong clock put into the future began when that was put right.</summary>
    public DateTime Correct(DateTime begin) => begin - Now > Jitter ? new(_state.RightSince, DateTimeKind.Utc) : begin;

    /// <summary>What is left of a wait of this length; nothing when none has begun.</summary>
    public TimeSpan GetLeft(string key, TimeSpan wait) =>
        GetBegin(key) + wait - Now is { } left && left > TimeSpan.Zero ? left : TimeSpan.Zero;

    /// <summary>Midnight has passed since the wait began, or none has begun.</summary>
    public bool IsNewDaySince(string key) => LocalNow is var now && !(GetBegin(key) is { } begin && ToLocal(begin).Date >= now.Date);

    public void Dispose()
    {
        PrefsManager.Saving -= Save;
        Save();
    }

    DateTime ToLocal(DateTime utc) => new(utc.Ticks + OffsetAt(utc));

    /// <summary>Where he still is where his day began, summer time begins and ends for him as for everybody.</summary>
    long OffsetAt(DateTime utc)
    {
        var (zone, midnight) = (_machine.Provider.LocalTimeZone, new DateTime(Math.Max(0, _state.Today - _state.Zone), DateTimeKind.Utc));
        return zone.GetUtcOffset(midnight).Ticks == _state.Zone ? zone.GetUtcOffset(utc).Ticks : _state.Zone;
    }

    void Save() => PrefsManager.Device.SetString(PrefKeys.FairClock, Records.ToText(_state));

    /// <summary>Moments and times in ticks.</summary>
    sealed class State
    {
        public long Now, RightSince;

        /// <summary>The earliest time that the machine has shown since its clock was set back, and how long the game has run since.</summary>
        public long SetBackTo = long.MaxValue, Doubted;

        /// <summary>The day that the player has, and how far its midnight is from the universal one.</summary>
        public long Today, Zone;
    }
}
