using R3;

namespace Game;

/// <summary>Which visit of which day of the player's life this is. A visit begins after more than five minutes away.</summary>
public sealed class Visits : IDisposable
{
    static readonly TimeSpan Pause = TimeSpan.FromMinutes(5);

    readonly Diary _diary = PrefsManager.GetRecord<Diary>(PrefKeys.Visits);
    readonly ReactiveProperty<int> _daysPlayed;
    readonly IDisposable _ticking;

    public Visits(ClocksService clocks)
    {
        _daysPlayed = new(_diary._played);
        var now = clocks.Get(GameClockId.LocalTime).Now;
        Away = _diary._lastSeen > 0 && now > Date(_diary._lastSeen) ? now - Date(_diary._lastSeen) : TimeSpan.Zero;
        Note(now);
        PrefsManager.Saving += Save;
        _ticking = clocks.GetTicked(GameClockId.LocalTime, tickUnderAds: true).Subscribe(now =>
        {
            _diary._seconds++;
            Note(now);
        });
    }

    /// <summary>The first is 1, and days without the game count too.</summary>
    public int Day => (int)(Date(_diary._today) - Date(_diary._firstDay)).TotalDays + 1;

    /// <summary>For how long the game had been closed when it was opened.</summary>
    public TimeSpan Away { get; }

    /// <summary>Days on which the game was open.</summary>
    public ReadOnlyReactiveProperty<int> DaysPlayed => _daysPlayed;

    /// <summary>The number of this visit on this day, from 1; 0 while a visit that began the day before still goes on.</summary>
    public int Number => _diary._visit;

    /// <summary>Minutes played on this day.</summary>
    public double Minutes => Math.Round(_diary._seconds / 60.0, 1);

    /// <summary>Whether the player has come to a new place today.</summary>
    public bool HasNewPlace => _diary._arrivedDay == _diary._today;

    /// <summary>The player sees the next place for the first time.</summary>
    public void Arrive() => _diary._arrivedDay = _diary._today;

    /// <summary>True once in each visit.</summary>
    public bool Greet()
    {
        var isNew = (_diary._greetedDay, _diary._greetedVisit) != (_diary._today, _diary._visit);
        (_diary._greetedDay, _diary._greetedVisit) = (_diary._today, _diary._visit);
        return isNew;
    }

    public void Dispose()
    {
        _ticking.Dispose();
        PrefsManager.Saving -= Save;
        Save();
    }

    void Note(DateTime now)
    {
        if (_diary._firstDay == 0)
            _diary._firstDay = now.Date.Ticks;
        if (now.Date.Ticks < _diary._today)
            PutBack(_diary._today - now.Date.Ticks);
        var comes = now - Date(_diary._lastSeen) > Pause;
        if (now.Date.Ticks > _diary._today)
            (_diary._today, _diary._visit, _diary._seconds, _diary._played) = (now.Date.Ticks, comes ? 1 : 0, 0, _diary._played + 1);
        else if (comes)
            _diary._visit++;
        _diary._lastSeen = now.Ticks;
        _daysPlayed.Value = _diary._played;
    }

    /// <summary>When the clock is set back to an earlier day, all dates move back with it: no new day begins before the next midnight.</summary>
    void PutBack(long ahead)
    {
        _diary._firstDay -= ahead;
        _diary._today -= ahead;
        _diary._greetedDay -= ahead;
        _diary._arrivedDay -= ahead;
        _diary._lastSeen -= ahead;
    }

    void Save() => PrefsManager.SetRecord(PrefKeys.Visits, _diary);

    static DateTime Date(long ticks) => ticks.ToMoment(DateTimeKind.Unspecified);

    sealed class Diary
    {
        public long _firstDay, _today, _lastSeen, _greetedDay, _arrivedDay;
        public int _visit, _seconds, _played, _greetedVisit;
    }
}
