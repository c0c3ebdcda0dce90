namespace Game.Tests;

/// <summary>The errors that this thread logs.</summary>
sealed class ErrorLog : IDisposable
{
    readonly Thread _thread = Thread.CurrentThread;

    public ErrorLog() => Logger.Written += Keep;

    public List<string> Errors { get; } = [];

    public void Dispose() => Logger.Written -= Keep;

    void Keep(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error && Thread.CurrentThread == _thread)
            Errors.Add(entry.Message);
    }
}
