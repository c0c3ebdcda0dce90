using System.Globalization;
using System.Text.Json;

namespace Game;

/// <summary>
/// All that the player owns, by key. A value is there as soon as it is written; the disk gets it with the next batch, at
/// most every five seconds, or at once with <see cref="ForceSave"/>. Safe to call from any thread.
/// </summary>
public static partial class PrefsManager
{
    static readonly Logger Log = new(nameof(PrefsManager));

    /// <summary>The store below the player's keys, for what belongs to the device and goes into no profile.</summary>
    public static IKeyValueStore Device => Save.Store;

    /// <summary>While set, ordinary writes and deletions change nothing. Only a restart lifts it.</summary>
    public static bool BlockWriting
    {
        get => Save.IsBlocked;
        set => Save.IsBlocked = value;
    }

    /// <summary>The player's own id, made on first use.</summary>
    public static Guid UserId
    {
        get
        {
            if (Guid.TryParse(GetString(PrefKeys.Guid), out var id))
                return id;
            return UserId = Guid.NewGuid();
        }
        set => SetString(PrefKeys.Guid, value.ToString());
    }

    public static string GetString(string key, string fallback = "")
    {
        Check(key, PrefKeyType.String);
        return Save.Store.GetString(key, fallback);
    }

    public static int GetInt(string key, int fallback = 0)
    {
        Check(key, PrefKeyType.Int);
        return Save.Store.GetInt(key, fallback);
    }

    /// <summary>A yes or no, kept as 1 or 0 under a key for whole numbers.</summary>
    public static bool GetBool(string key, bool fallback = false)
    {
        Check(key, PrefKeyType.Int);
        return Save.Store.GetBool(key, fallback);
    }

    /// <summary>An infinite amount, or one that isn't a number, counts as unreadable, so that it spreads no further.</summary>
    public static float GetFloat(string key, float fallback = 0)
    {
        Check(key, PrefKeyType.Float);
        return Save.Store.GetFloat(key, fallback) is var value && float.IsFinite(value) ? value : fallback;
    }

    /// <inheritdoc cref="GetFloat"/>
    public static double GetDouble(string key, double fallback = 0) =>
        double.TryParse(GetDoubleString(key), CultureInfo.InvariantCulture, out var value) && double.IsFinite(value) ? value : fallback;

    /// <summary>The text in which a double is kept.</summary>
    public static string GetDoubleString(string key, string fallback = "")
    {
        Check(key, PrefKeyType.Double);
        return Save.Store.GetString(key, fallback);
    }

    public static void SetString(string key, string value)
    {
        if (CanWrite(key, PrefKeyType.String))
            Save.Store.SetString(key, value);
        EndBatch();
    }

    public static void SetInt(string key, int value)
    {
        if (CanWrite(key, PrefKeyType.Int))
            Save.Store.SetInt(key, value);
        EndBatch();
    }

    public static void SetBool(string key, bool value)
    {
        if (CanWrite(key, PrefKeyType.Int))
            Save.Store.SetBool(key, value);
        EndBatch();
    }

    public static void SetFloat(string key, float value)
    {
        if (CanWrite(key, PrefKeyType.Float))
            Save.Store.SetFloat(key, value);
        EndBatch();
    }

    /// <summary>Keeps four decimals.</summary>
    public static void SetDouble(string key, double value)
    {
        if (CanWrite(key, PrefKeyType.Double))
            Save.Store.SetString(key, value.ToString("F4", CultureInfo.InvariantCulture));
        EndBatch();
    }

    /// <summary>The record kept as text under a key, or a new one when there is none that can be read.</summary>
    public static T GetRecord<T>(string key) where T : new() => ReadRecord<T>(key, GetString(key));

    /// <summary>The same for the text that another save has for the key.</summary>
    internal static T ReadRecord<T>(string key, string text) where T : new()
    {
        try
        {
            return Records.FromText<T>(text);
        }
        catch (JsonException error)
        {
            Log.Error(error, key);
            return new();
        }
    }

    public static void SetRecord(string key, object record) => SetString(key, Records.ToText(record));

    /// <summary>A moment in universal time, or null when there is none.</summary>
    public static DateTime? GetUtcTime(string key) => HasKey(key) ? GetString(key).ParseToTimeUtc() : null;

    /// <summary>A moment in the machine's time, or null when there is none.</summary>
    public static DateTime? GetTime(string key) => HasKey(key) ? GetString(key).ParseToTime() : null;

    public static void SetTime(string key, DateTime time) => SetString(key, time.ParseForSaves());

    public static bool HasKey(string key)
    {
        Check(key, null);
        return Save.Store.Has(key);
    }

    public static void DeleteKey(string key)
    {
        if (CanWrite(key, null))
            Save.Store.Delete(key);
        EndBatch();
    }

    /// <summary>Tells which keys exist. From then on, the use of an unknown key, or of one with another type, is reported.</summary>
    public static void SetApprovedKeys(IReadOnlyDictionary<string, PrefKeyType> keys) => Save.Keys = keys;

    static bool CanWrite(string key, PrefKeyType? type)
    {
        if (Save.IsBlocked || key.Length == 0)
            return false;
        Check(key, type);
        return true;
    }

    static void Check(string key, PrefKeyType? type)
    {
        if (Save.Keys is { } keys && !(keys.TryGetValue(key, out var known) && (type is null || type == known)))
            Log.Error($"Key missing from cloud data OR type incorrect / Key: {key} Type: {type?.ToString() ?? "Any"}");
    }
}
