using R3;

namespace Game;

/// <summary>Counts the seconds that the player has spent with the game.</summary>
public sealed class PlayTimeService(ClocksService clocks, QuestEvents questEvents) : IDisposable
{
    readonly ReactiveProperty<float> _playTime = new(PrefsManager.GetFloat(PrefKeys.AllGameTime));
    IDisposable? _ticking;

    public ReadOnlyReactiveProperty<float> PlayTime => _playTime;

    public void OnAwake()
    {
        PrefsManager.Saving += Save;
        _ticking = Disposable.Combine(
            clocks.GetTicked(GameClockId.LocalTime, tickUnderAds: true).Subscribe(_ => _playTime.Value++),
            clocks.Seconds.Subscribe(_ => questEvents.OnGameTimePassed(1)));
    }

    public void Dispose()
    {
        _ticking?.Dispose();
        PrefsManager.Saving -= Save;
        Save();
    }

    void Save() => PrefsManager.SetFloat(PrefKeys.AllGameTime, _playTime.Value);
}
