namespace Engine;

/// <summary>The raw keys that outlive the process. Safe to call from any thread.</summary>
public interface IKeyValueStore
{
    bool Has(string key);
    int GetInt(string key, int fallback = 0);
    float GetFloat(string key, float fallback = 0);
    string GetString(string key, string fallback = "");
    void SetInt(string key, int value);
    void SetFloat(string key, float value);
    void SetString(string key, string value);
    void Delete(string key);

    /// <summary>Keeps a copy of all that is there now, in the same save, until <see cref="TakeBackCopy"/> or <see cref="DropCopy"/>.</summary>
    void KeepCopy();

    /// <summary>All is again as it was when the copy was made. Without one, nothing changes.</summary>
    void TakeBackCopy();

    void DropCopy();

    /// <summary>Whether there is something that the last save doesn't hold.</summary>
    bool HasChanges { get; }

    /// <summary>None as soon as a save has succeeded again.</summary>
    SaveTrouble? Trouble => null;

    /// <summary>Writes what changed since the last save. False when it could not; the changes then stay pending.</summary>
    bool Save();

    /// <summary>Saves what is there now, without holding up the frame.</summary>
    void SaveInBackground();
}
