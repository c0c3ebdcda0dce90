namespace Game;

/// <summary>Makes a profile of the player's save, small enough to be sent every minute, and a save of a profile.</summary>
public sealed class UserProfileManager
{
    static readonly Logger Log = Logger.For<UserProfileManager>();

    readonly Dictionary<string, PrefKey> _byName = PrefKeys.All.Where(key => key.ShortName.Length > 0).ToDictionary(key => key.Name);
    readonly Dictionary<Type, KeyCoder> _coders;

    public UserProfileManager(IEnumerable<IKnownQuests> quests) =>
        _coders = GameModules.Make<KeyCoder>().Append(new QuestCoder(quests)).ToDictionary(coder => coder.GetType());

    /// <summary>Adds a key that is put together while the game runs to the profile.</summary>
    public void Carry(PrefKey key) => _byName[key.Name] = key;

    /// <summary>A key's name in the profile, or null when it stays on the device.</summary>
    public string? GetOptimizedKey(string key) => _byName.GetValueOrDefault(key)?.ShortName;

    /// <summary>What can't be read is reported and left out, so that it holds up nothing else.</summary>
    public Dictionary<string, string> MakeOptimized(IReadOnlyDictionary<string, string> saved)
    {
        var profile = new Dictionary<string, string>(saved.Count);
        foreach (var (name, value) in saved)
            if (_byName.TryGetValue(name, out var key))
                try
                {
                    profile[key.ShortName] = Coder(key)?.Shorten(value) ?? value;
                }
                catch (Exception error) when (error is FormatException or System.Text.Json.JsonException)
                {
                    Log.Error(error, name);
                }
        return profile;
    }

    /// <summary>The values of the keys that the profile has. A value of null can't be restored, so the device keeps its own.</summary>
    /// <exception cref="FormatException">A value can't be read.</exception>
    public Dictionary<string, string?> MakeOriginal(IReadOnlyDictionary<string, string> profile)
    {
        var saved = new Dictionary<string, string?>(profile.Count);
        foreach (var key in _byName.Values)
            if (profile.TryGetValue(key.ShortName, out var value) || key.FormerName is { } former && profile.TryGetValue(former, out value))
                try
                {
                    saved[key.Name] = Coder(key) is { } coder ? coder.Restore(value) : value;
                }
                catch (Exception error)
                {
                    throw new FormatException($"{key.Name}: {error.Message}", error);
                }
        return saved;
    }

    KeyCoder? Coder(PrefKey key) => key.Coder is null ? null : _coders[key.Coder];
}
