using R3;

namespace Game;

/// <summary>The speed of everything that moves or is timed on the level, on top of the game's own.</summary>
public sealed class TimeScaleService
{
    /// <summary>Above this speed, effects and bubbles over the stations would only flicker.</summary>
    const float FastestShown = 5;

    readonly ReactiveProperty<float> _timeScale = new(1);

    public ReadOnlyReactiveProperty<float> TimeScale => _timeScale;
    public bool LockStationUI => _timeScale.Value > FastestShown;

    /// <summary>Whether the bodies of cars lean and bounce.</summary>
    public bool AreFakeCarsEnabled { get; set; } = true;

    public void SetTimeScale(float timeScale) => _timeScale.Value = timeScale;

    public void ResetAcceleration()
    {
        SetTimeScale(1);
        AreFakeCarsEnabled = true;
    }

    /// <summary>Lets the level run faster for some seconds and slow down softly at the end.</summary>
    public async Task AccelerateTime(float timeScale, float duration, CancellationToken token)
    {
        SetTimeScale(timeScale);
        AreFakeCarsEnabled = false;
        try
        {
            await Wait.Seconds(duration * .9f, token);
            SetTimeScale(Math.Min(timeScale / 2, 30));
            await Wait.Seconds(duration * .1f, token);
        }
        finally
        {
            ResetAcceleration();
        }
    }

    /// <summary>Waits for seconds of the level's time.</summary>
    public Task ScaledDelay(float delay, CancellationToken token)
    {
        var (clock, elapsed) = (Runtime.Current.Clock, 0f);
        return delay <= 0 ? Task.CompletedTask : Wait.Until(() => (elapsed += clock.Delta * _timeScale.Value) >= delay - 1e-5f, token);
    }
}
