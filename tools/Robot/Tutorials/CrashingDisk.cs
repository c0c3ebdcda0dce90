using Engine;
using Game;

namespace Robot;

/// <summary>Remembers every state in which the save ever was on the disk: the game could have been killed after each of them.</summary>
public sealed class CrashingDisk(IReadOnlyDictionary<string, object>? saved = null) : IKeyValueStore
{
    readonly Dictionary<string, object> _values = new(saved ?? new Dictionary<string, object>());

    public List<IReadOnlyDictionary<string, object>> States { get; } = [];

    public event Action? Saved;

    public bool HasChanges { get; private set; }

    /// <summary>The game as a player gets it, standing in the level that is saved here.</summary>
    public GameHost StartGame(TimeProvider? time = null)
    {
        var game = new GameHost(this, time, seed: 1, isWatched: false, withTutorials: true);
        game.EnterLevel();
        return game;
    }

    public bool Has(string key) => _values.ContainsKey(key);
    public int GetInt(string key, int fallback = 0) => Get(key, fallback);
    public float GetFloat(string key, float fallback = 0) => Get(key, fallback);
    public string GetString(string key, string fallback = "") => Get(key, fallback);
    public void SetInt(string key, int value) => Set(key, value);
    public void SetFloat(string key, float value) => Set(key, value);
    public void SetString(string key, string value) => Set(key, value);
    public void Delete(string key) => HasChanges |= _values.Remove(key);

    public void KeepCopy() => throw new NotSupportedException();
    public void TakeBackCopy() => throw new NotSupportedException();
    public void DropCopy() => throw new NotSupportedException();

    public bool Save()
    {
        States.Add(new Dictionary<string, object>(_values));
        HasChanges = false;
        Saved?.Invoke();
        return true;
    }

    public void SaveInBackground() => Save();

    T Get<T>(string key, T fallback) => _values.TryGetValue(key, out var value) ? (T)value : fallback;
    void Set(string key, object value) => (_values[key], HasChanges) = (value, true);

    /// <summary>A clock on which time flies, so that the game writes every single change at once.</summary>
    public sealed class Time : TimeProvider
    {
        long _ticks;

        public override long TimestampFrequency => TimeSpan.TicksPerSecond;
        public override long GetTimestamp() => _ticks += TimeSpan.TicksPerMinute;
        public override DateTimeOffset GetUtcNow() => new(2030, 1, 1, 12, 0, 0, TimeSpan.Zero);
    }
}
