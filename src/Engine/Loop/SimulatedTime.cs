namespace Engine;

/// <summary>A clock that moves only when the game steps, so that a test or the robot plays an hour in seconds.</summary>
public sealed class SimulatedTime(DateTimeOffset start, TimeZoneInfo? zone = null) : TimeProvider
{
    DateTimeOffset _utc = start.ToUniversalTime();
    long _ticks;

    public override TimeZoneInfo LocalTimeZone => zone ?? TimeZoneInfo.Utc;
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override DateTimeOffset GetUtcNow() => _utc;
    public override long GetTimestamp() => _ticks;

    /// <summary>Lets time pass: the time of day and the time since the start.</summary>
    public void Advance(TimeSpan time)
    {
        _utc += time;
        _ticks += time.Ticks;
    }

    /// <summary>Changes only the time of day, as a player does who sets the machine's clock.</summary>
    public void SetUtcNow(DateTimeOffset now) => _utc = now.ToUniversalTime();
}
