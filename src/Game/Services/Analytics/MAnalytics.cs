using LiveOps;

namespace Game;

/// <summary>
/// Writes down what happens in the game, so that one can read later where players get on and where they give up. The log
/// is in the folder "events"; a backend gets the same but for the errors. Each feature tells its part in a method of its own.
/// </summary>
public sealed partial class MAnalytics : IDisposable
{
    readonly Clock _clock;
    readonly Application _application;
    readonly AnalyticsClient? _client;
    readonly LiveOpsDiagnostics? _diagnostics;
    string? _gameplayMode, _modeDetail;
    bool _hasEnded;

    public MAnalytics(Runtime game, AnalyticsClient? client = null, LiveOpsDiagnostics? diagnostics = null)
    {
        (_clock, _application, _client, _diagnostics) = (game.Clock, game.Application, client, diagnostics);
        if (game.Host.Data is { } data)
            Log = new(data.Folder("events"), game.Clock.Provider);
        Logger.Written += OnLogWritten;
        _application.Paused += Flush;
        _application.Quitting += EndSession;
        _diagnostics?.Reported += OnReported;
    }

    /// <summary>Null in a game that writes nothing to the disk.</summary>
    public EventLog? Log { get; }

    /// <summary>Names the part of the game, such as an event, to which the following events belong.</summary>
    public void SetGameplayMode(string? mode, string? detail) => (_gameplayMode, _modeDetail) = (mode, detail);

    /// <summary>Writes an event, with where in the game it happens.</summary>
    public void Send(string name, params IEnumerable<(string Name, object? Value)> parameters)
    {
        if (Log is null && _client is null)
            return;
        var written = new Dictionary<string, object?>();
        foreach (var (key, value) in parameters)
            written[key] = ToReadable(value);
        if (_gameplayMode is not null)
        {
            written.TryAdd("gameplay_mode", _gameplayMode);
            written.TryAdd("mode_detail", _modeDetail);
        }
        Log?.Write(name, written);
        _client?.Track(name, written);
    }

    /// <summary>Ends when everything is written.</summary>
    public void Dispose()
    {
        Logger.Written -= OnLogWritten;
        EndSession();
        _application.Quitting -= EndSession;
        _application.Paused -= Flush;
        _diagnostics?.Reported -= OnReported;
        Flush();
        // On another thread, because the log may need this one to finish, which the wait blocks.
        Task.Run(async () =>
        {
            if (Log is not null)
                await Log.DisposeAsync();
        }).Wait();
    }

    void Flush() => _client?.Flush();

    /// <summary>Ends the session in the log, once. On quitting that comes early, because the system may not wait until the run is disposed.</summary>
    void EndSession()
    {
        if (!_hasEnded)
            Send("session_end", ("seconds", Math.Round(_clock.RealTime)));
        _hasEnded = true;
    }

    void OnReported(LiveOpsDiagnosticEvent report) =>
        Send(LiveOpsDiagnosticEvent.EventName, report.Parameters.Select(item => (item.Key, item.Value)));

    /// <summary>May be called on any thread.</summary>
    void OnLogWritten(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error)
            Log?.Write("error", new Dictionary<string, object?>
            {
                ["owner"] = entry.Owner, ["message"] = entry.Message, ["exception"] = entry.Exception?.ToString(),
            });
    }

    static object? ToReadable(object? value) => value switch
    {
        null or bool or int or long or string => value,
        float number when float.IsFinite(number) => number,
        double number when double.IsFinite(number) => number,
        _ => value.ToString(),
    };
}
