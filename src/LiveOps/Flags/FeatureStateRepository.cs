using System.Text.Json;
using Engine;

namespace LiveOps;

/// <summary>
/// The remote values in force. A newer set waits until the game has a moment in which nothing hangs on the old one.
/// </summary>
public sealed class FeatureStateRepository(
    IFeatureSource source, PersistentExperimentRepository experiments, IFeatureAttributes attributes, TimeProvider time)
{
    static readonly Logger Log = Logger.For<FeatureStateRepository>();

    IReadOnlyDictionary<string, FeatureDefinition> _features = new Dictionary<string, FeatureDefinition>();
    IReadOnlyDictionary<string, FeatureDefinition>? _pending;
    Dictionary<string, JsonElement> _values = [];

    public event Action? StateChanged;

    public bool HasPendingUpdate => _pending != null;
    public DateTime LastRemoteUpdate { get; private set; }

    /// <summary>The experiments that the player is in, each with his variant.</summary>
    public IReadOnlyDictionary<string, int> JoinedExperiments { get; private set; } = new Dictionary<string, int>();

    /// <summary>Gets the values for the first time. A start without them would change the game under the player later.</summary>
    public async Task StartAsync()
    {
        await DownloadAsync();
        ApplyPendingUpdate();
    }

    /// <summary>Looks for newer values. What is found waits for <see cref="ApplyPendingUpdate"/>.</summary>
    public async Task DownloadAsync()
    {
        try
        {
            _pending = FeatureDefinition.Parse(await source.LoadAsync());
            LastRemoteUpdate = time.GetUtcNow().UtcDateTime;
        }
        catch (Exception error) when (error is IOException or JsonException or HttpRequestException)
        {
            Log.Error(error, "Failed to load the remote values");
        }
    }

    public void ApplyPendingUpdate()
    {
        if (_pending == null) return;
        (_features, _pending) = (_pending, null);
        UpdateAttributes();
    }

    /// <summary>The player has changed, and with him perhaps his values.</summary>
    public void UpdateAttributes()
    {
        var joined = new Dictionary<string, int>();
        _values = _features.ToDictionary(feature => feature.Key, feature => feature.Value.Evaluate(attributes, experiments, joined));
        JoinedExperiments = joined;
        experiments.Save();
        StateChanged.RaiseSafely();
    }

    /// <summary>Null for a key that nobody has set.</summary>
    public JsonElement? GetValue(string key) => _values.TryGetValue(key, out var value) ? value : null;
}
