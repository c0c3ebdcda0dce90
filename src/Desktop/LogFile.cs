using Engine;

namespace Desktop;

/// <summary>Writes the log to the data folder and keeps that of the run before, so that a crash can be told after a restart.</summary>
sealed class LogFile : IDisposable
{
    const string Name = "log.txt", LastName = "log.last.txt";

    readonly TextWriter _writer;
    readonly TimeProvider _time;

    public LogFile(DataFolder folder, TimeProvider time)
    {
        var path = Path.Combine(folder.Path, Name);
        if (File.Exists(path))
            File.Move(path, Path.Combine(folder.Path, LastName), overwrite: true);
        _time = time;
        _writer = TextWriter.Synchronized(new StreamWriter(path) { AutoFlush = true });
        Logger.Written += Write;
        AppDomain.CurrentDomain.UnhandledException += WriteCrash;
    }

    public void Dispose()
    {
        AppDomain.CurrentDomain.UnhandledException -= WriteCrash;
        Logger.Written -= Write;
        _writer.Dispose();
    }

    void Write(LogEntry entry)
    {
        _writer.WriteLine($"{_time.GetUtcNow():HH:mm:ss.fff} {entry.Level,-7} {entry}");
        if (entry.Level == LogLevel.Error)
            Console.Error.WriteLine(entry);
    }

    void WriteCrash(object sender, UnhandledExceptionEventArgs crash) => _writer.WriteLine(crash.ExceptionObject);
}
