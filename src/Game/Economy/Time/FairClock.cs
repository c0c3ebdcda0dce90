namespace Game;

/// <summary>
/// The time for everything in the game that makes the player wait: chests, commercials, boosters, new days, pay for an absence. Setting the
/// machine's clock ahead and back brings nothing twice, and a clock that was wrong for a while makes nobody wait longer.
/// <para>
/// To make the player wait, save when the wait began, never when it ends: call <see cref="Begin"/>, and later <see cref="GetLeft"/> or
/// <see cref="IsNewDaySince"/>. Countdowns of <see cref="ClocksService"/> on the local time use this clock, too.
/// </para>
/// </summary>
public sealed class FairClock : IDisposable
{
    /// <summary>A clock that was set back is believed once the game has run with it for so long. Cheating at that pace earns less than playing.</summary>
    static readonly TimeSpan Doubt = TimeSpan.FromMinutes(5);

    /// <summary>Small corrections of the machine's clock don't count as setting it back.</summary>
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

    /// <summary>Universal time. After the machine's clock was set back, only the time passes for which the game runs, until the clock is believed again.</summary>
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

    /// <summary>
    /// The time in the player's zone. A journey to another zone only counts from the next midnight, because otherwise each zone would bring a new day.
    /// </summary>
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

    /// <summary>Until the player's next day, also when summer time begins or ends before it.</summary>
    public TimeSpan UntilMidnight
    {
        get
        {
            var midnight = LocalNow.Date.AddDays(1).Ticks;
            var end = new DateTime(midnight - _state.Zone, DateTimeKind.Utc);
            // Some countries change their clocks at midnight itself. The day lasts until the later of both.
            return new(midnight - Math.Min(OffsetAt(end), OffsetAt(end.AddMinutes(-1))) - Now.Ticks);
        }
    }

    /// <summary>Saves under the key that a wait begins now.</summary>
    public void Begin(string key) => PrefsManager.SetTime(key, Now);

    /// <summary>Moves the beginning of a wait, because the wait stood still for a while.</summary>
    public void Postpone(string key, TimeSpan pause)
    {
        if (GetBegin(key) is { } begin)
            PrefsManager.SetTime(key, begin + pause);
    }

    /// <summary>When the wait began, or null when it never did.</summary>
    public DateTime? GetBegin(string key)
    {
        if (PrefsManager.GetUtcTime(key) is { } saved && Correct(saved.Ticks) is var begin && begin != saved)
            PrefsManager.SetTime(key, begin);
        return PrefsManager.GetUtcTime(key);
    }

    /// <summary>
    /// Corrects the beginning of a wait that is part of a saved record, in ticks. If a wrong clock has put it into the future, it becomes the time at
    /// which the clock was put right.
    /// </summary>
    public DateTime Correct(long begin) => (begin - Now.Ticks > Jitter.Ticks ? _state.RightSince : begin).ToMoment();

    /// <summary>What is left of a wait of this length; nothing when none has begun.</summary>
    public TimeSpan GetLeft(string key, TimeSpan wait) =>
        GetBegin(key) is { } begin ? GetLeft(begin.Ticks, wait) : TimeSpan.Zero;

    /// <summary>The same for a wait whose beginning is part of a saved record, in ticks.</summary>
    public TimeSpan GetLeft(long begin, TimeSpan wait)
    {
        var left = wait - (Now - Correct(begin));
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    /// <summary>Whether midnight has passed since the wait began. Also true when none has begun.</summary>
    public bool IsNewDaySince(string key)
    {
        // Asked first, because a new day may bring another zone, by which the beginning counts as well.
        var today = LocalNow.Date;
        return GetBegin(key) is not { } begin || ToLocal(begin).Date < today;
    }

    /// <summary>How many midnights have passed since a time.</summary>
    public int CountDaysSince(DateTime utc) => (LocalNow.Date - ToLocal(utc).Date).Days;

    public void Dispose()
    {
        PrefsManager.Saving -= Save;
        Save();
    }

    DateTime ToLocal(DateTime utc) => new(utc.Ticks + OffsetAt(utc));

    /// <summary>The zone's present offset. While a new zone doesn't count yet, it is the offset of the zone in which the day began.</summary>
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
