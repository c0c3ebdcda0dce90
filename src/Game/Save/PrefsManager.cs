using System.Globalization;
using System.Text.Json;
using Engine;

namespace Game;

/// <summary>
/// All that the player owns, by key. A value is there as soon as it is written; the disk gets it with the next batch, at
/// most every five seconds, or at once with <see cref="ForceSave"/>. Safe to call from any thread.
/// </summary>
public static class PrefsManager
{
    /// <summary>Seconds of real time between two batches.</summary>
    public const float SaveTimeout = 5;

    const string TimeFormat = "MM/dd/yyyy HH:mm:ss tt zz";

    static readonly Logger Log = new(nameof(PrefsManager));

    // Tests and the robot run several games in one process, so a save belongs to the flow that opened it.
    static readonly AsyncLocal<OpenSave?> Current = new();

    static OpenSave Save => Current.Value ?? throw new InvalidOperationException("No save is open: call PrefsManager.Open first.");

    /// <summary>Past the player's keys: what belongs to the device and goes into no profile.</summary>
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

    /// <summary>Stays when another player's profile is taken over.</summary>
    public static string DeviceId
    {
        get
        {
            if (!Device.Has(PrefKeys.CloudDeviceID))
                Device.SetString(PrefKeys.CloudDeviceID, Guid.NewGuid().ToString());
            return Device.GetString(PrefKeys.CloudDeviceID);
        }
    }

    /// <summary>Called once, before anything reads or writes.</summary>
    public static void Open(IKeyValueStore store, Clock clock) => Current.Value = new(store, clock);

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

    public static float GetFloat(string key, float fallback = 0)
    {
        Check(key, PrefKeyType.Float);
        return Save.Store.GetFloat(key, fallback);
    }

    public static double GetDouble(string key, double fallback = 0) =>
        double.TryParse(GetDoubleString(key), NumberStyles.Any, CultureInfo.InvariantCulture, out var value) ? value : fallback;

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
        SaveBatch();
    }

    public static void SetInt(string key, int value)
    {
        if (CanWrite(key, PrefKeyType.Int))
            Save.Store.SetInt(key, value);
        SaveBatch();
    }

    public static void SetFloat(string key, float value)
    {
        if (CanWrite(key, PrefKeyType.Float))
            Save.Store.SetFloat(key, value);
        SaveBatch();
    }

    /// <summary>Keeps four decimals.</summary>
    public static void SetDouble(string key, double value)
    {
        if (CanWrite(key, PrefKeyType.Double))
            Save.Store.SetString(key, value.ToString("F4", CultureInfo.InvariantCulture));
        SaveBatch();
    }

    /// <summary>The record kept as text under a key, or a new one when there is none that can be read.</summary>
    public static T GetRecord<T>(string key) where T : new()
    {
        try
        {
            return Records.FromText<T>(GetString(key));
        }
        catch (JsonException error)
        {
            Log.Error(error, key);
            return new();
        }
    }

    public static void SetRecord(string key, object record) => SetString(key, Records.ToText(record));

    /// <summary>A moment kept under a key, in the machine's time. Null when there is none that can be read.</summary>
    public static DateTime? GetTime(string key) =>
        DateTimeOffset.TryParseExact(GetString(key), TimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time)
            ? TimeZoneInfo.ConvertTime(time, Save.Clock.Provider.LocalTimeZone).DateTime
            : null;

    /// <summary>Kept as universal time: the format has whole hours only, and there are time zones with halves.</summary>
    public static void SetTime(string key, DateTime time) => SetString(key, ToText(time));

    /// <summary>The form in which all saved moments are written.</summary>
    public static string ToText(DateTime time) =>
        TimeZoneInfo.ConvertTimeToUtc(DateTime.SpecifyKind(time, DateTimeKind.Unspecified), Save.Clock.Provider.LocalTimeZone)
            .ToString(TimeFormat, CultureInfo.InvariantCulture);

    public static bool HasKey(string key)
    {
        Check(key, null);
        return Save.Store.Has(key);
    }

    public static void DeleteKey(string key)
    {
        if (CanWrite(key, null))
            Save.Store.Delete(key);
        SaveBatch();
    }

    /// <summary>Brings everything to the disk now. What can't be written is tried again with the next batch.</summary>
    public static void ForceSave()
    {
        Save.LastBatch = Save.Clock.RealTime;
        Save.Store.Save();
    }

    /// <summary>Tells the keys that there are. From then on, a key that is missing or of another type is reported.</summary>
    public static void SetApprovedKeys(IReadOnlyDictionary<string, PrefKeyType> keys) => Save.Keys = keys;

    /// <summary>The last step before a restart: all is on the disk, and writing is free again.</summary>
    public static void Dispose()
    {
        ForceSave();
        (Save.Keys, Save.IsBlocked, Save.LastBatch) = (null, false, double.NegativeInfinity);
    }

    static void SaveBatch()
    {
        if (Save.Clock.RealTime - Save.LastBatch > SaveTimeout)
            ForceSave();
    }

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

    sealed class OpenSave(IKeyValueStore store, Clock clock)
    {
        public readonly IKeyValueStore Store = store;
        public readonly Clock Clock = clock;
        public IReadOnlyDictionary<string, PrefKeyType>? Keys;
        public bool IsBlocked;
        public double LastBatch = double.NegativeInfinity;
    }
}
