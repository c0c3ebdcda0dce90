using System.Text.Json;
using LiveOps;
using R3;

namespace Game;

/// <summary>
/// Switches, numbers and texts that a server may change without a new version of the game. Their defaults stand in
/// assets/remote, and those of a plug-in's feature beside its code: x.remote.json.
/// </summary>
public sealed class MRemoteConfig : IDisposable
{
    static readonly Logger Log = Logger.For<MRemoteConfig>();

    readonly FeatureStateRepository _values;
    readonly ReactiveProperty<bool> _configUpdated = new();
    readonly Subject<Unit> _configChanged = new();

    public MRemoteConfig(FeatureStateRepository values)
    {
        _values = values;
        values.StateChanged += OnStateChanged;
    }

    /// <summary>Values are in force. True before the first level is built.</summary>
    public ReadOnlyReactiveProperty<bool> ConfigUpdated => _configUpdated;

    /// <summary>Fires each time values have been put into force.</summary>
    public Observable<Unit> ConfigChanged => _configChanged;

    public Task OnAwake() => _values.StartAsync();

    public bool GetBooleanValue(string key) => Read(key, static value => value.GetBoolean());
    public int GetIntValue(string key) => Read(key, static value => value.GetInt32());
    public double GetDoubleValue(string key) => Read(key, static value => value.GetDouble());

    /// <summary>A document may stand there as it is, without quotation marks.</summary>
    public string GetStringValue(string key) => Read(key, ToText) ?? "";

    /// <summary>The same for what can't be empty: then the game's own holds.</summary>
    public string GetFilledValue(string key) => Read(key, static value => ToText(value) is { Length: > 0 } text ? text : throw new FormatException("It is empty")) ?? "";

    /// <summary>
    /// A document that the game brings along, and a server may change. The server's holds only if it can be read and lacks nothing;
    /// otherwise the game's own does.
    /// </summary>
    /// <param name="isSound">What else its reader relies on.</param>
    public T GetRecord<T>(string key, Predicate<T>? isSound = null) where T : class =>
        Read(key, value => Json.FromWholeText<T>(ToText(value)) is var record && isSound?.Invoke(record) != false ? record : throw new FormatException("It isn't sound"))
            ?? throw new InvalidDataException($"The game's own {key} is missing in all .remote.json files, or can't be read");

    /// <summary>For documents that a server may send and the game doesn't bring along: empty when there is none.</summary>
    public string GetFeatureFlagString(string key) => _values.GetValue(key) is { } value ? ToText(value) : "";

    public static bool IsJsonEmpty(string text) => text == "{}";

    /// <summary>Asks for newer values and puts them into force. False when there were none.</summary>
    public async Task<bool> RefreshAsync()
    {
        await _values.DownloadAsync();
        return ApplyUpdate();
    }

    /// <summary>Puts into force what has arrived, at a moment at which no level depends on the old values.</summary>
    internal bool ApplyUpdate()
    {
        var isNew = _values.HasPendingUpdate;
        if (isNew)
            _values.ApplyPendingUpdate();
        else
            _values.UpdateAttributes();
        return isNew;
    }

    public void Dispose() => _values.StateChanged -= OnStateChanged;

    void OnStateChanged()
    {
        _configUpdated.Value = true;
        _configChanged.OnNext(Unit.Default);
    }

    /// <summary>A slip in what was sent keeps nobody from playing: what came with the game takes its place.</summary>
    T? Read<T>(string key, Func<JsonElement, T> read)
    {
        if (_values.GetValue(key) is not { } value)
            Log.Error("Key not found! " + key);
        else if (TryRead(value, out var result) || _values.GetPackagedValue(key) is { } own && !JsonElement.DeepEquals(own, value) && TryRead(own, out result))
            return result;
        return default;

        bool TryRead(JsonElement value, out T? result)
        {
            try
            {
                result = read(value);
                return true;
            }
            catch (Exception error) when (error is InvalidOperationException or FormatException or JsonException)
            {
                Log.Error(error, $"{key} = {value}");
                result = default;
                return false;
            }
        }
    }

    static string ToText(JsonElement value) => value.ValueKind == JsonValueKind.String ? value.GetString()! : value.GetRawText();
}
