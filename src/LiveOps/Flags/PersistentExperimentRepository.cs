/*
 * Holds the variant of each experiment in memory, read from the storage once in the constructor.
 * Evaluating the remote values adds drawn variants through Join, and SetForced overwrites whatever
 * was there. Neither writes to the storage: a change outlasts this run only after Save.
 */
using System.Text.Json;
using Engine;

namespace LiveOps;

/// <summary>The variants that the player was given once and keeps, and those that the backend imposes.</summary>
public sealed class PersistentExperimentRepository
{
    static readonly Logger Log = Logger.For<PersistentExperimentRepository>();

    readonly IFeatureStateStorage _storage;
    readonly Dictionary<string, int> _variants;
    string _saved;

    public PersistentExperimentRepository(IFeatureStateStorage storage)
    {
        _storage = storage;
        _saved = storage.GetExperimentState();
        _variants = Parse(_saved);
    }

    public int? Get(string experiment) => _variants.TryGetValue(experiment, out var variant) ? variant : null;

    /// <summary>True when one of them is new to the player.</summary>
    public bool SetForced(IReadOnlyDictionary<string, int> forced)
    {
        // Compared before the loop writes, since afterwards nothing would differ. An experiment
        // without a variant counts as changed, as null differs from any number.
        var isChanged = forced.Any(item => Get(item.Key) != item.Value);
        foreach (var (experiment, variant) in forced)
            _variants[experiment] = variant;
        return isChanged;
    }

    internal void Join(string experiment, int variant) => _variants[experiment] = variant;

    public void Save()
    {
        var text = JsonSerializer.Serialize(_variants);
        if (text == _saved)
            return;
        try
        {
            _storage.SetExperimentState(text);
            // Set only after the storage took the text, so that after a failure the next Save
            // tries again.
            _saved = text;
        }
        catch (Exception error)
        {
            Log.Error(error, $"Failed to save experiment state: {error.Message}");
        }
    }

    Dictionary<string, int> Parse(string text)
    {
        try
        {
            return string.IsNullOrWhiteSpace(text) ? [] : JsonSerializer.Deserialize<Dictionary<string, int>>(text) ?? [];
        }
        catch (JsonException error)
        {
            Log.Error(error, $"Failed to deserialize experiment state: {text}");
            return [];
        }
    }
}
