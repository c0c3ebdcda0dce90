namespace Engine;

/// <summary>Writes the log into a file from here on. The file of the last run is kept beside it.</summary>
public sealed class LogFile : IDisposable
{
    readonly StreamWriter _file;
    readonly TimeProvider _time;

    public LogFile(string path, TimeProvider time)
    {
        _time = time;
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        if (File.Exists(path))
            File.Move(path, Path.ChangeExtension(path, ".last" + Path.GetExtension(path)), overwrite: true);
        _file = new(path) { AutoFlush = true };
        Logger.Written += Write;
    }

    public void Dispose()
    {
        Logger.Written -= Write;
        lock (_file)
            _file.Dispose();
    }

    void Write(LogEntry entry)
    {
        var mark = entry.Level switch { LogLevel.Error => "ERROR ", LogLevel.Warning => "WARNING ", _ => "" };
        lock (_file)
            if (_file.BaseStream is { CanWrite: true })
                _file.WriteLine($"{_time.GetLocalNow():HH:mm:ss.fff} {mark}{entry}");
    }
}
