using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Writes the log into a file from here on. The file of the last run is kept beside it. A log never stops the game: where it can't be
/// written, there is none.
/// </summary>
public sealed class LogFile : IDisposable
{
    /// <summary>How often the same failure is written. One that comes in every frame would fill the disk within a night.</summary>
    const int MostRepeats = 20;

    readonly Dictionary<(string Owner, string Message), int> _failures = [];
    readonly Lock _writing = new();
    readonly StreamWriter? _file;
    readonly TimeProvider _time;

    public LogFile(string path, TimeProvider time)
    {
        _time = time;
        // Guarded one by one: if another program holds the old file, the new one may still be written.
        Guard(() => KeepLast(path));
        StreamWriter? file = null;
        Guard(() => file = new(new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete)) { AutoFlush = true });
        _file = file;
        Logger.Written += Write;
    }

    public void Dispose()
    {
        Logger.Written -= Write;
        lock (_writing)
            Guard(() => _file?.Dispose());
    }

    static void KeepLast(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        if (File.Exists(path))
            File.Move(path, Path.ChangeExtension(path, ".last" + Path.GetExtension(path)), overwrite: true);
    }

    void Write(LogEntry entry)
    {
        var mark = entry.Level switch { LogLevel.Error => "ERROR ", LogLevel.Warning => "WARNING ", _ => "" };
        lock (_writing)
        {
            var times = entry.Exception is null ? 1 : ++CollectionsMarshal.GetValueRefOrAddDefault(_failures, (entry.Owner, entry.Message), out _);
            if (times <= MostRepeats)
                Guard(() => _file?.WriteLine($"{_time.GetLocalNow():HH:mm:ss.fff} {mark}{(times == MostRepeats ? "(not noted any more) " : "")}{entry}"));
        }
    }

    /// <summary>Ignores failures of the file: a full disk must neither stop the game nor keep it from closing.</summary>
    static void Guard(Action write)
    {
        try
        {
            write();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ObjectDisposedException)
        {
        }
    }
}
