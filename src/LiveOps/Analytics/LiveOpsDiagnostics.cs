namespace LiveOps;

/// <summary>
/// Tells whoever listens what the client and the remote values have done, and how things stood at that moment. Evaluations of the log
/// know the names: with "gb" begins what concerns remote values, and with "lo" what concerns the client.
/// </summary>
public sealed class LiveOpsDiagnostics(TimeProvider time)
{
    readonly Dictionary<string, object?> _context = [];
    readonly long _start = time.GetTimestamp();
    DateTime _lastDownload, _initialized;

    public event Action<LiveOpsDiagnosticEvent>? Reported;

    DateTime Now => time.GetUtcNow().UtcDateTime;

    /// <summary>Goes with every report from here on; null takes it out again.</summary>
    internal void SetContext(string key, object? value)
    {
        if (value is null)
            _context.Remove(key);
        else
            _context[key] = value;
    }

    internal void SetDownloaded() => _lastDownload = Now;

    /// <summary>Until <see cref="SetEnded"/>, the client runs.</summary>
    internal void SetInitialized() => _initialized = Now;

    internal void SetEnded() => _initialized = default;

    /// <summary>Where the report and the context name the same thing, the report counts.</summary>
    internal void OnReported(string type, params ReadOnlySpan<(string Name, object? Value)> parameters)
    {
        if (Reported is null)
            return;
        var all = new Dictionary<string, object?>(_context)
        {
            ["type"] = type,
            ["gb_last_download_ago_sec"] = GetSecondsAgo(_lastDownload),
            ["lo_initialized_ago_sec"] = GetSecondsAgo(_initialized),
            ["since_app_start_sec"] = (long)time.GetElapsedTime(_start).TotalSeconds,
        };
        foreach (var (name, value) in parameters)
            all[name] = value;
        Reported.RaiseSafely(new(type, all));
    }

    /// <summary>-1 for never.</summary>
    long GetSecondsAgo(DateTime moment) => moment == default ? -1 : (long)(Now - moment).TotalSeconds;
}
