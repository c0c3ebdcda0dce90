namespace Engine;

/// <summary>Raw keys that last as long as the process, for tests and tools.</summary>
public class MemoryStore : IKeyValueStore
{
    const string Copied = "copy of ";

    private protected readonly Lock Gate = new();
    private protected readonly Dictionary<string, object> Values = [];

    /// <summary>Rises with every real change.</summary>
    private protected int Version;

    private protected int SavedVersion;

    public SaveTrouble? Trouble { get; protected set; }

    public bool HasChanges => Version != SavedVersion;

    public bool Has(string key)
    {
        lock (Gate)
            return Values.ContainsKey(key);
    }

    public int GetInt(string key, int fallback = 0) => Get(key, fallback);

    public float GetFloat(string key, float fallback = 0) => Get(key, fallback);

    public string GetString(string key, string fallback = "") => Get(key, fallback);

    public void SetInt(string key, int value) => Set(key, value);

    public void SetFloat(string key, float value) => Set(key, value);

    public void SetString(string key, string value) => Set(key, value);

    public void Delete(string key)
    {
        lock (Gate)
            if (Values.Remove(key))
                Version++;
    }

    public void KeepCopy()
    {
        DropCopy();
        lock (Gate)
            foreach (var (key, value) in Values.ToArray())
                Set(Copied + key, value);
    }

    public void TakeBackCopy()
    {
        lock (Gate)
        {
            var copy = Values.Where(entry => entry.Key.StartsWith(Copied, StringComparison.Ordinal)).ToArray();
            if (copy is [])
                return;
            Values.Clear();
            foreach (var (key, value) in copy)
                Values[key[Copied.Length..]] = value;
            Version++;
        }
    }

    public void DropCopy()
    {
        lock (Gate)
            foreach (var key in Values.Keys.Where(key => key.StartsWith(Copied, StringComparison.Ordinal)).ToArray())
                Delete(key);
    }

    /// <summary>Leaves the other store with nothing but what is in this one.</summary>
    public void CopyTo(MemoryStore other)
    {
        other.DeleteAll();
        lock (Gate)
            foreach (var (key, value) in Values)
                other.Set(key, value);
    }

    public virtual bool Save()
    {
        SavedVersion = Version;
        return true;
    }

    public virtual void SaveInBackground() => Save();

    void DeleteAll()
    {
        lock (Gate)
        {
            if (Values.Count == 0)
                return;
            Values.Clear();
            Version++;
        }
    }

    T Get<T>(string key, T fallback)
    {
        lock (Gate)
            return Values.TryGetValue(key, out var value) && value is T found ? found : fallback;
    }

    void Set(string key, object value)
    {
        lock (Gate)
        {
            if (Values.TryGetValue(key, out var old) && old.Equals(value))
                return;
            Values[key] = value;
            Version++;
        }
    }
}
