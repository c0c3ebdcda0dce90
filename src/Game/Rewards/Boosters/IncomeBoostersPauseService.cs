using R3;

namespace Game;

/// <summary>Holds the boosters' clocks while the player can't use them: behind a commercial, and for whoever else asks.</summary>
public sealed class IncomeBoostersPauseService : IDisposable
{
    readonly ReactiveProperty<int> _holders = new();

    public IncomeBoostersPauseService(IEnumerable<IFullscreenAds> ads) => TimersPaused = _holders
        .CombineLatest(ads.Only()?.AdsShowing ?? Observable.Return(false), (holders, isAdShowing) => holders > 0 || isAdShowing)
        .ToReadOnlyReactiveProperty();

    public ReadOnlyReactiveProperty<bool> TimersPaused { get; }

    /// <summary>Holds the clocks until the result is disposed.</summary>
    public IDisposable Pause()
    {
        _holders.Value++;
        return Disposable.Create(() => _holders.Value--);
    }

    public void Dispose() => TimersPaused.Dispose();
}
