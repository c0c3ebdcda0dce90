namespace Desktop;

/// <summary>The machine's time, which can be shown as it was when the machine fell asleep.</summary>
sealed class WallClock : TimeProvider
{
    DateTimeOffset? _asOf;

    public override DateTimeOffset GetUtcNow() => _asOf ?? base.GetUtcNow();

    /// <summary>For the duration of a call, it is that time again.</summary>
    public void At(DateTimeOffset time, Action call)
    {
        _asOf = time;
        try
        {
            call();
        }
        finally
        {
            _asOf = null;
        }
    }
}
