using System.Text.Json;
using Engine;

namespace LiveOps;

/// <summary>
/// The remote values in force: those that came with the game, and over them what a backend sends. A newer set waits until
/// the game has a moment in which nothing hangs on the old one.
/// </summary>
public sealed class FeatureStateRepository(
    IFeatureSource packaged, PersistentExperimentRepository experiments, IFeatureAttributes attributes, TimeProvider time,
    LiveOpsDiagnostics diagnostics, IFeatureSource? remote = null)
{
    static readonly Logger Log = Logger.For<FeatureStateRepository>();

    IReadOnlyDictionary<string, FeatureDefinition> _features = new Dictionary<string, FeatureDefinition>(), _packaged = new Dictionary<string, FeatureDefinition>();
    IReadOnlyDictionary<string, FeatureDefinition>? _pending;
    IReadOnlyList<string> _received = [];
    Dictionary<string, JsonElement> _values = [];
    long? _waitStart, _waitEnd;

    public event Action? StateChanged;

    public bool HasPendingUpdate => _pending is not null;

    /// <summary>The earliest date of all until a backend has sent something.</summary>
    public DateTime LastRemoteUpdate { get; private set; }

    /// <summary>The values in force are the newest that there are, so the player's experiments are known.</summary>
    public bool IsSettled => !HasPendingUpdate && (remote is null || LastRemoteUpdate != default);

    /// <summary>How long the start has waited for the first download, so far.</summary>
    public TimeSpan InitialWait => _waitStart is { } start ? time.GetElapsedTime(start, _waitEnd ?? time.GetTimestamp()) : TimeSpan.Zero;

    public PersistentExperimentRepository PersistentExperiments => experiments;

    public IReadOnlyCollection<string> Keys => _values.Keys;

    /// <summary>What a developer tries out. It goes before all that any source says.</summary>
    public IReadOnlyDictionary<string, JsonElement> Overrides
    {
        get;
        set
        {
            field = value;
            UpdateAttributes();
        }
    } = new Dictionary<string, JsonElement>();

    /// <summary>The experiments that the player is in, each with his variant.</summary>
    public IReadOnlyDictionary<string, int> JoinedExperiments { get; private set; } = new Dictionary<string, int>();

    /// <summary>Puts the values that came with the game into force, with what the backend sent last time.</summary>
    public async Task StartAsync()
    {
        var own = await packaged.LoadAsync();
        _packaged = FeatureDefinition.Parse(own);
        try
        {
            _received = remote?.GetCached() ?? [];
            _features = FeatureDefinition.Parse([.. own, .. _received]);
        }
        catch (Exception error) when (IsUnreadable(error))
        {
            Log.Error(error, "Failed to read the last remote values");
            (_received, _features) = ([], _packaged);
        }
        diagnostics.SetContext("gb_initialized", true);
        diagnostics.SetContext("gb_initial_source", _received.Count > 0 ? "cache" : "packaged");
        UpdateAttributes();
    }

    /// <summary>Waits for the first download, but no longer than the start has patience.</summary>
    public async Task WaitForFirstAsync(Task download, Task patience)
    {
        _waitStart = time.GetTimestamp();
        var isInTime = await Task.WhenAny(download, patience) == download;
        _waitEnd = time.GetTimestamp();
        diagnostics.OnReported("features_initial_wait", ("wait_ms", (long)InitialWait.TotalMilliseconds), ("is_in_time", isInTime));
    }

    /// <summary>Asks the backend. What is new of it waits for <see cref="ApplyPendingUpdate"/>.</summary>
    public async Task DownloadAsync()
    {
        if (remote is null)
            return;
        var start = time.GetTimestamp();
        try
        {
            var documents = await remote.LoadAsync();
            var isNew = !documents.SequenceEqual(_received);
            if (isNew)
                (_pending, _received) = (FeatureDefinition.Parse([.. await packaged.LoadAsync(), .. documents]), documents);
            LastRemoteUpdate = time.GetUtcNow().UtcDateTime;
            diagnostics.SetDownloaded();
            diagnostics.SetContext("gb_has_pending_update", HasPendingUpdate);
            diagnostics.OnReported("features_config_downloaded", ("duration_ms", (long)time.GetElapsedTime(start).TotalMilliseconds), ("is_new", isNew));
        }
        catch (Exception error) when (IsUnreadable(error))
        {
            Log.Warning($"Failed to load the remote values: {error.Message}");
            diagnostics.OnReported("features_download_failed", ("duration_ms", (long)time.GetElapsedTime(start).TotalMilliseconds), ("error", error.Message));
        }
    }

    public void ApplyPendingUpdate()
    {
        if (_pending is null)
            return;
        (_features, _pending) = (_pending, null);
        UpdateAttributes();
        diagnostics.OnReported("features_config_applied", ("values", _values.Count));
    }

    /// <summary>To be called when something about the player has changed, on which his values may depend.</summary>
    public void UpdateAttributes()
    {
        var joined = new Dictionary<string, int>();
        _values = _features.ToDictionary(feature => feature.Key, feature => feature.Value.Evaluate(attributes, experiments, joined));
        foreach (var (key, value) in Overrides)
            _values[key] = value;
        JoinedExperiments = joined;
        diagnostics.SetContext("gb_has_pending_update", HasPendingUpdate);
        diagnostics.SetContext("joined_experiments", string.Join(',', joined.Select(item => $"{item.Key}#{item.Value}")));
        experiments.Save();
        StateChanged.RaiseSafely();
    }

    /// <summary>Null for a key that nobody has set.</summary>
    public JsonElement? GetValue(string key) => _values.TryGetValue(key, out var value) ? value : null;

    /// <summary>What came with the game, whatever anybody has sent since; null for a key that it doesn't know.</summary>
    public JsonElement? GetPackagedValue(string key) => _packaged.GetValueOrDefault(key)?.Evaluate(attributes, experiments, []);

    /// <summary>Names the game as this player has it, for support: "1.2.0.0" outside all experiments, else with their checksum.</summary>
    public string GetUserExperimentVersion(string appVersion)
    {
        var variants = string.Join(',', JoinedExperiments.Select(item => $"{item.Key}={item.Value}").Order(StringComparer.Ordinal));
        return $"{appVersion}.{(variants.Length == 0 ? 0 : (uint)variants.GetDeterministicHashCode() % 9999 + 1)}";
    }

    static bool IsUnreadable(Exception error) => error is IOException or UnauthorizedAccessException or JsonException;
}
