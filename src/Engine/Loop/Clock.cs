namespace Engine;

/// <summary>The time of the running frame, and the only place that knows the time of day.</summary>
public sealed class Clock(TimeProvider provider)
{
    readonly long _start = provider.GetTimestamp();

    public TimeProvider Provider => provider;

    /// <summary>Seconds since the last frame, at the game's speed. 0 while the game stands still.</summary>
    public float Delta { get; private set; }
    public float UnscaledDelta { get; private set; }

    /// <summary>Seconds of play since the start, at the game's speed.</summary>
    public double Time { get; private set; }
    public double UnscaledTime { get; private set; }

    /// <summary>
    /// Unscaled seconds for whatever sways or gleams. They begin anew each hour, because after days of play, a float is too coarse for smooth waves.
    /// </summary>
    /// <param name="since">The <see cref="UnscaledTime"/> at which it began.</param>
    public float SwayTime(double since = 0) => (float)((UnscaledTime - since) % 3600);

    /// <summary>Seconds since the start that no pause holds up.</summary>
    public double RealTime => provider.GetElapsedTime(_start).TotalSeconds;

    public long Frame { get; private set; }

    /// <summary>The game's speed: 1 is normal, 0 stands still.</summary>
    public float Scale
    {
        get;
        set => field = value >= 0 ? value : throw new ArgumentOutOfRangeException(nameof(value), "Time can't run backwards.");
    } = 1;

    public DateTime UtcNow => provider.GetUtcNow().UtcDateTime;
    public DateTime Now => provider.GetLocalNow().DateTime;

    internal void Advance(double seconds)
    {
        Frame++;
        UnscaledDelta = (float)seconds;
        UnscaledTime += seconds;
        Delta = (float)(seconds * Scale);
        Time += seconds * Scale;
    }
}
