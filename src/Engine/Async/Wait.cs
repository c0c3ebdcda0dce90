namespace Engine;

/// <summary>What a flow can wait for: <c>await Wait.Seconds(2, token)</c>.</summary>
public static class Wait
{
    static Waits Waits => Runtime.Current.Waits;
    static Clock Clock => Runtime.Current.Clock;

    public static Task NextFrame(CancellationToken token = default) => Waits.Until(static () => true, token);

    public static Task Frames(int count, CancellationToken token = default)
    {
        var (clock, until) = (Clock, Clock.Frame + count);
        return count <= 0 ? Task.CompletedTask : Waits.Until(() => clock.Frame >= until, token);
    }

    /// <summary>Seconds of the game's time: they stand still with it.</summary>
    public static Task Seconds(double seconds, CancellationToken token = default) =>
        Pass(seconds, static clock => clock.Time, token);

    public static Task UnscaledSeconds(double seconds, CancellationToken token = default) =>
        Pass(seconds, static clock => clock.UnscaledTime, token);

    public static Task RealSeconds(double seconds, CancellationToken token = default) =>
        Pass(seconds, static clock => clock.RealTime, token);

    public static Task Until(Func<bool> condition, CancellationToken token = default) => Waits.Until(condition, token);
    public static Task EndOfFrame(CancellationToken token = default) => Waits.EndOfFrame(token);

    static Task Pass(double seconds, Func<Clock, double> read, CancellationToken token)
    {
        if (seconds <= 0)
            return token.IsCancellationRequested ? Task.FromCanceled(token) : Task.CompletedTask;
        var clock = Clock;
        // A hair's breadth of tolerance, so that sixty sixtieths of a second make a second.
        var end = read(clock) + seconds - 1e-6;
        return Waits.Until(() => read(clock) >= end, token);
    }
}
