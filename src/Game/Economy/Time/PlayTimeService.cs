using R3;

namespace Game;

/// <summary>Counts the seconds that the player has spent with the game.</summary>
public sealed class PlayTimeService(ClocksService clocks, QuestEvents questEvents) : IDisposable
{
    readonly ReactiveProperty<float> _playTime = new(PrefsManager.GetFloat(PrefKeys.AllGameTime));
    IDisposable? _ticking;

    public ReadOnlyReactiveProperty<float> PlayTime => _playTime;

    public void OnAwake() => _ticking = Disposable.Combine(
        clocks.GetTicked(GameClockId.LocalTime, tickUnderAds: true).Subscribe(_ => AddSecond()),
        clocks.GetTicked(GameClockId.LocalTime, tickUnderAds: false).Subscribe(_ => questEvents.OnGameTimePassed(1)));

    public void Dispose() => _ticking?.Dispose();

    void AddSecond()
    {
        _playTime.Value++;
        PrefsManager.SetFloat(PrefKeys.AllGameTime, _playTime.Value);
    }
}
