using R3;

namespace Game;

/// <summary>Holds the boosters' clocks while the player can't use them: behind a commercial, and for whoever else asks.</summary>
public sealed class IncomeBoostersPauseService : IDisposable
{
    readonly HashSet<object> _holders = [];
    readonly ReactiveProperty<bool> _timersPaused = new();
    readonly IFullscreenAds[] _ads;

    public IncomeBoostersPauseService(IEnumerable<IFullscreenAds> ads)
    {
        _ads = [.. ads];
        foreach (var screen in _ads)
            screen.FullscreenAdShowingChanged += Refresh;
    }

    public ReadOnlyReactiveProperty<bool> TimersPaused => _timersPaused;

    /// <summary>Until the result is disposed.</summary>
    public IDisposable Pause()
    {
        var holder = new object();
        Refresh(_holders.Add(holder));
        return Disposable.Create(() => Refresh(_holders.Remove(holder)));
    }

    public void Dispose()
    {
        foreach (var screen in _ads)
            screen.FullscreenAdShowingChanged -= Refresh;
    }

    void Refresh(bool _) => _timersPaused.Value = _holders.Count > 0 || _ads.Any(screen => screen.IsFullscreenAdShowing);
}
