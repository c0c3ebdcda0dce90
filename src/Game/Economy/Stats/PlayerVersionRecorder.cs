namespace Game;

/// <summary>Remembers with which versions the player has played.</summary>
public sealed class PlayerVersionRecorder
{
    readonly Saved _saved = Load();

    /// <summary>False on a fresh installation.</summary>
    public static bool IsEmpty => Load()._versionHistory.Count == 0;

    /// <summary>The version that the player began with, or an empty text before his first level.</summary>
    public static string FirstVersion => Load()._versionHistory.FirstOrDefault("");

    static string Current => typeof(PlayerVersionRecorder).Assembly.GetName().Version!.ToString(3);

    public bool PlayedEarlierVersion => _saved._versionHistory is [var first, ..] && first != Current;

    public void OnAwake()
    {
        if (_saved._versionHistory.Contains(Current))
            return;
        _saved._versionHistory.Add(Current);
        PrefsManager.SetRecord(PrefKeys.PlayerVersionHistory, _saved);
    }

    static Saved Load() => PrefsManager.GetRecord<Saved>(PrefKeys.PlayerVersionHistory);

    sealed class Saved
    {
        public List<string> _versionHistory = [];
    }
}
