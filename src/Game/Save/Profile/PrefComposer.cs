using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Game;

/// <summary>
/// The player's whole save as one short text for the backend, and back. A profile is taken over completely or not at all;
/// afterwards the game restarts.
/// </summary>
public sealed partial class PrefComposer(UserProfileManager profiles, IEnumerable<IPrefKeySource> sources)
{
    // These two say of which device and moment the profile is. The backend gets them, and no save takes them over.
    const string DeviceName = "DvcId";
    const string TimeName = "LstCldTm";

    /// <summary>Nobody plays that far, and with a level far beyond it the game can't start.</summary>
    const int MaxLevel = 1_000_000;

    static readonly Logger Log = Logger.For<PrefComposer>();

    readonly Dictionary<string, PrefKeyType> _keys = [];

    /// <summary>Every key that belongs to the player.</summary>
    public IReadOnlyDictionary<string, PrefKeyType> AllKeys => _keys;

    public void OnAwake()
    {
        foreach (var key in PrefKeys.All)
            _keys[key.Name] = key.Type;
        var shortNames = sources.SelectMany(source => source.ShortNames).ToDictionary();
        foreach (var (name, type) in sources.SelectMany(source => source.Keys))
            if (_keys.TryAdd(name, type))
                profiles.Carry(new(name, type, shortNames.GetValueOrDefault(name, name), type == PrefKeyType.Double ? typeof(MoneyCoder) : null, FormerName: name));
        PrefsManager.SetApprovedKeys(_keys);
    }

    /// <summary>Each key that has a value, with its text.</summary>
    public Dictionary<string, string> GetAllSavedData() =>
        _keys.Where(key => PrefsManager.HasKey(key.Key)).ToDictionary(key => key.Key, key => Read(key.Key, key.Value));

    /// <summary>The profile, in seven-bit characters whatever the player is called.</summary>
    public byte[] MakeProfile()
    {
        var profile = profiles.MakeOptimized(GetAllSavedData());
        profile[DeviceName] = Runtime.Current.Host.DeviceId;
        profile[TimeName] = Runtime.Current.Clock.UtcNow.ParseForSaves();
        var text = Foreign().Replace(Json.ToText(profile), match => $"\\u{(int)match.ValueSpan[0]:x4}");
        return Encoding.ASCII.GetBytes(text);
    }

    /// <summary>Whether the profile is a player's and every value in it can be read.</summary>
    public bool CheckCloudKeys(ReadOnlySpan<byte> profile) => TryRead(profile) is not null;

    /// <summary>Null for a profile that can't be read.</summary>
    public GameSummary? Summarize(byte[] profile)
    {
        if (TryRead(profile) is not { } values)
            return null;
        var played = Json.FromBytes<Dictionary<string, string>>(profile)!.GetValueOrDefault(TimeName, "").ParseToTime();
        var money = PrefsManager.ReadRecord<FastChangingLevelStatsJson>(PrefKeys.CoreLevelStatsFast, $"{values.GetValueOrDefault(PrefKeys.CoreLevelStatsFast)}").Money;
        return new(played, values[PrefKeys.LevelNumber] as int? ?? 0, money, values.GetValueOrDefault(PrefKeys.GemsAmountKey) as int? ?? 0);
    }

    /// <summary>
    /// Replaces the save by the profile: what the profile lacks is deleted. Nothing more can be written until the restart
    /// that has to follow. False when the profile is refused; the save is then as it was.
    /// </summary>
    /// <param name="isForced">For developers: it may lack what a player needs, and what can't be read is left out.</param>
    public bool TryTakeCloudKeys(ReadOnlySpan<byte> profile, bool isForced = false)
    {
        if (TryRead(profile, isForced) is not { } values)
            return false;

        PrefsManager.BlockWriting = true;
        var store = PrefsManager.Device;
        foreach (var key in _keys.Keys)
            switch (values.GetValueOrDefault(key, ""))
            {
                case int number:
                    store.SetInt(key, number);
                    break;
                case float number:
                    store.SetFloat(key, number);
                    break;
                case string text when values.ContainsKey(key):
                    store.SetString(key, text);
                    break;
                case string:
                    store.Delete(key);
                    break;
            }
        PrefsManager.ForceSave();
        return true;
    }

    /// <summary>The value of each key, or null for a profile that can't be read. A value of null means that the device keeps its own.</summary>
    internal Dictionary<string, object?>? TryRead(ReadOnlySpan<byte> profile, bool isForced = false)
    {
        try
        {
            var texts = profiles.MakeOriginal(Json.FromBytes<Dictionary<string, string>>(profile) ?? []);
            if (!isForced && (!texts.ContainsKey(PrefKeys.Guid) || !texts.ContainsKey(PrefKeys.LevelNumber)))
                throw new FormatException("it has no player or no level");
            var values = texts.Where(text => _keys.ContainsKey(text.Key) && !(isForced && !CanParse(text.Key, text.Value))).ToDictionary(text => text.Key, text => Parse(text.Key, text.Value));
            if (!isForced && values[PrefKeys.LevelNumber] is < 0 or > MaxLevel)
                throw new FormatException("nobody can be at its level");
            return values;
        }
        catch (Exception error) when (error is FormatException or System.Text.Json.JsonException)
        {
            Log.Error(error, "The profile is refused");
            return null;
        }
    }

    bool CanParse(string key, string? text)
    {
        try
        {
            Parse(key, text);
            return true;
        }
        catch (FormatException)
        {
            return false;
        }
    }

    object? Parse(string key, string? text)
    {
        try
        {
            return (text, _keys[key]) switch
            {
                (null, _) => null,
                (_, PrefKeyType.Int) => int.Parse(text, CultureInfo.InvariantCulture),
                (_, PrefKeyType.Float) => float.Parse(text, CultureInfo.InvariantCulture),
                (_, PrefKeyType.Double) => double.Parse(text, CultureInfo.InvariantCulture).ToString("F4", CultureInfo.InvariantCulture),
                _ => text,
            };
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            throw new FormatException($"{key}: {error.Message}", error);
        }
    }

    static string Read(string key, PrefKeyType type) => type switch
    {
        PrefKeyType.Int => PrefsManager.GetInt(key).ToString(CultureInfo.InvariantCulture),
        PrefKeyType.Float => PrefsManager.GetFloat(key).ToString(CultureInfo.InvariantCulture),
        PrefKeyType.Double => PrefsManager.GetDoubleString(key),
        _ => PrefsManager.GetString(key),
    };

    [GeneratedRegex(@"[^\u0000-\u007f]")]
    private static partial Regex Foreign();
}
