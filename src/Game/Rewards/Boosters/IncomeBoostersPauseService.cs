using R3;

namespace Game;

/// <summary>Holds the boosters' clocks while the player can't use them: behind a commercial, and for whoever else asks.</summary>
public sealed class IncomeBoostersPauseService : IDisposable
{
    readonly ReactiveProperty<bool> _timersPaused = new();
    readonly IFullscreenAds[] _ads;
    int _holders;

    public IncomeBoostersPauseService(IEnumerable<IFullscreenAds> ads)
    {
        _ads = [.. ads];
        foreach (var screen in _ads)
            screen.FullscreenAdShowingChanged += OnAdChanged;
    }

    public ReadOnlyReactiveProperty<bool> TimersPaused => _timersPaused;

    /// <summary>Until the result is disposed.</summary>
    public IDisposable Pause()
    {
        Hold(1);
        return Disposable.Create(() => Hold(-1));
    }

    public void Dispose()
    {
        foreach (var screen in _ads)
            screen.FullscreenAdShowingChanged -= OnAdChanged;
    }

    void Hold(int more)
    {
        _holders += more;
        Refresh();
    }

    void OnAdChanged(bool _) => Refresh();

    void Refresh() => _timersPaused.Value = _holders > 0 || _ads.Any(screen => screen.IsFullscreenAdShowing);
}
