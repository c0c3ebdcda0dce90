using Engine;
using R3;

namespace Game;

/// <summary>
/// Knows how long the player was away from the level. The time of the last visit is kept up to date while he plays, so that
/// not even a crash turns time that he played into absence.
/// </summary>
public sealed class OfflineEarningTimer(LevelKeys keys, ClocksService clocks) : IDisposable
{
    /// <summary>Less than this is no absence, only a slow machine.</summary>
    static readonly TimeSpan ShortestAbsence = TimeSpan.FromSeconds(10);

    readonly Clock _clock = Runtime.Current.Clock;
    IDisposable? _ticking;

    /// <summary>Seconds of the last absence.</summary>
    public double GetOfflineTime { get; private set; }

    /// <summary>Seconds away that weren't paid yet, those of earlier absences included.</summary>
    public float UnpaidTime
    {
        get => PrefsManager.GetFloat(keys.UnpaidAbsence);
        private set => PrefsManager.SetFloat(keys.UnpaidAbsence, value);
    }

    public void OnAwake()
    {
        NoteTime();
        _ticking = clocks.Get(GameClockId.LocalTime).Ticked.Subscribe(_ => NoteTime());
    }

    /// <summary>The absence is paid, or was too short to be.</summary>
    public void ClearUnpaidTime() => UnpaidTime = 0;

    public void Dispose()
    {
        _ticking?.Dispose();
        NoteTime();
    }

    void NoteTime()
    {
        var away = _clock.UtcNow - (PrefsManager.GetUtcTime(keys.LastPlayed) ?? _clock.UtcNow);
        if (away >= ShortestAbsence)
        {
            GetOfflineTime = away.TotalSeconds;
            UnpaidTime += (float)away.TotalSeconds;
        }
        PrefsManager.SetUtcTime(keys.LastPlayed, _clock.UtcNow);
    }
}
