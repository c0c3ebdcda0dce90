using R3;

namespace Game;

/// <summary>
/// Knows how long the player was away from the level. The time of the last visit is updated while he plays, so that time that he has played
/// doesn't count as absence even after a crash.
/// </summary>
public sealed class OfflineEarningTimer(LevelKeys keys, FairClock time, ClocksService clocks) : IDisposable
{
    /// <summary>A shorter gap only means that the machine was slow.</summary>
    static readonly TimeSpan ShortestAbsence = TimeSpan.FromSeconds(10);

    DateTime _lastPlayed;
    IDisposable? _ticking;

    /// <summary>Seconds of the last absence.</summary>
    public double OfflineTime { get; private set; }

    /// <summary>Seconds of absence that weren't paid yet, including earlier absences.</summary>
    public float UnpaidTime
    {
        get => PrefsManager.GetFloat(keys.UnpaidAbsence);
        private set => PrefsManager.SetFloat(keys.UnpaidAbsence, value);
    }

    public void OnAwake()
    {
        _lastPlayed = time.GetBegin(keys.LastPlayed) ?? time.Now;
        NoteTime();
        _ticking = clocks.Get(GameClockId.LocalTime).Ticked.Subscribe(_ => NoteTime());
        PrefsManager.Saving += SaveTime;
    }

    /// <summary>Whatever came after these seconds is still to be paid: the player may have left again before he claimed.</summary>
    public void Pay(float seconds) => UnpaidTime = Math.Max(0, UnpaidTime - seconds);

    /// <summary>Forgets all absences, because they were too short to be paid.</summary>
    public void ClearUnpaidTime() => UnpaidTime = 0;

    public void Dispose()
    {
        _ticking?.Dispose();
        PrefsManager.Saving -= SaveTime;
        SaveTime();
    }

    void NoteTime()
    {
        var now = time.Now;
        var away = now - _lastPlayed;
        _lastPlayed = now;
        if (away < ShortestAbsence)
            return;
        OfflineTime = away.TotalSeconds;
        PrefsManager.Together(() =>
        {
            UnpaidTime += (float)away.TotalSeconds;
            SaveTime();
        });
    }

    void SaveTime() => PrefsManager.SetTime(keys.LastPlayed, _lastPlayed);
}
