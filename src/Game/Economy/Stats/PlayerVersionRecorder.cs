using LiveOps;

namespace Game;

/// <summary>Remembers with which versions the player has played, and in which experiment, as in "1.2.0-none" or "1.2.0-prices=1".</summary>
public sealed class PlayerVersionRecorder(Runtime game, IEnumerable<FeatureStateRepository> features)
{
    /// <summary>True before the first level of a new installation.</summary>
    public static bool IsEmpty => Load()._versionHistory.Count == 0;

    /// <summary>The version that the player began with, or an empty text before his first level.</summary>
    public static string FirstVersion => Load()._versionHistory.FirstOrDefault("").Split('-')[0];

    /// <summary>The newest version that the player has played with, or an empty text before his first level. At a start, the version before this one.</summary>
    public static string LastVersion => Load()._versionHistory.LastOrDefault("").Split('-')[0];

    public bool PlayedEarlierVersion => !IsEmpty && FirstVersion != game.Host.AppVersion;

    public void OnAwake()
    {
        var experiment = features.SelectMany(state => state.JoinedExperiments).Select(joined => $"{joined.Key}={joined.Value}").FirstOrDefault("none");
        var (saved, label) = (Load(), $"{game.Host.AppVersion}-{experiment}");
        if (saved._versionHistory.Contains(label))
            return;
        saved._versionHistory.Add(label);
        PrefsManager.SetRecord(PrefKeys.PlayerVersionHistory, saved);
    }

    static Saved Load() => PrefsManager.GetRecord<Saved>(PrefKeys.PlayerVersionHistory);

    sealed class Saved
    {
        public List<string> _versionHistory = [];
    }
}
