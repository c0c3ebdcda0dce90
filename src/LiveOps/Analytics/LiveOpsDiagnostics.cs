namespace LiveOps;

/// <summary>Tells the game what the client has done, and how things stood at that moment.</summary>
public sealed class LiveOpsDiagnostics(Action<LiveOpsDiagnosticEvent> report, FeatureStateRepository features, TimeProvider time)
{
    DateTime _initialized;

    DateTime Now => time.GetUtcNow().UtcDateTime;

    internal void OnInitialized(TimeSpan duration, InitialLoadStats load)
    {
        _initialized = Now;
        OnReported("liveops_initialized",
            ("duration_ms", (long)duration.TotalMilliseconds),
            ("balance_load_ms", (long)load.BalanceLoad.TotalMilliseconds),
            ("open_game_ms", (long)load.OpenGame.TotalMilliseconds),
            ("open_game_repeat_ms", (long)load.OpenGameRepeat.TotalMilliseconds),
            ("open_game_count", load.OpenGameCount),
            ("balance_download_ms", (long)load.BalanceDownload.TotalMilliseconds),
            ("balance_size_kb", load.BalanceDownloadBytes / 1024));
    }

    internal void OnReported(string type, params ReadOnlySpan<(string Name, object? Value)> parameters)
    {
        var all = new Dictionary<string, object?>
        {
            ["type"] = type,
            ["features_have_pending_update"] = features.HasPendingUpdate,
            ["features_last_download_ago_sec"] = GetSecondsAgo(features.LastRemoteUpdate),
            ["joined_experiments"] = string.Join(',', features.JoinedExperiments.Select(item => $"{item.Key}#{item.Value}")),
            ["lo_initialized_ago_sec"] = GetSecondsAgo(_initialized),
            ["since_app_start_sec"] = (long)time.GetElapsedTime(0).TotalSeconds,
        };
        foreach (var (name, value) in parameters)
            all[name] = value;
        report.RaiseSafely(new(type, all));
    }

    /// <summary>-1 for never.</summary>
    long GetSecondsAgo(DateTime moment) => moment == default ? -1 : (long)(Now - moment).TotalSeconds;
}
