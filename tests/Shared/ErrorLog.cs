namespace Game.Tests;

/// <summary>The errors that this thread logs.</summary>
sealed class ErrorLog : IDisposable
{
    readonly Thread _thread = Thread.CurrentThread;
    readonly LogLevel _least;

    /// <param name="least">From which level on a line counts as an error.</param>
    public ErrorLog(LogLevel least = LogLevel.Error)
    {
        _least = least;
        Logger.Written += Keep;
    }

    public List<string> Errors { get; } = [];

    public void Dispose() => Logger.Written -= Keep;

    void Keep(LogEntry entry)
    {
        if (entry.Level >= _least && Thread.CurrentThread == _thread)
            Errors.Add(entry.Message);
    }
}
