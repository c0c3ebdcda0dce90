namespace Game;

/// <summary>Decides between the document that came with the game, the one taken earlier, and the one that a server sends.</summary>
public static class VersionedDocuments
{
    /// <summary>What a remote value holds when no server has anything to say.</summary>
    const string Default = "default";

    /// <summary>The last version that only new players were given.</summary>
    const int LastForNewPlayers = 2;

    /// <param name="sent">The text of the remote value.</param>
    /// <param name="key">Where the document taken last is saved.</param>
    /// <param name="name">The game's own document in assets/balance, without its ending.</param>
    /// <param name="isForEveryone">Everybody takes a newer version, even one that is meant for new players only.</param>
    public static T Choose<T>(string sent, string key, string name, bool isForEveryone) where T : class, IVersionedConfig, new()
    {
        if (sent.Length == 0 || MRemoteConfig.IsJsonEmpty(sent))
        {
            PrefsManager.DeleteKey(key);
            return Packaged<T>(name);
        }
        var kept = Last<T>(key, name);
        if (sent == Default || sent == PrefsManager.GetString(key) || BalanceDocument.ReadSent<T>(name, sent, Check) is not { } newer
            // The first document that a server sends may have the same version as the game's own.
            || newer.Version == kept.Version && PrefsManager.HasKey(key) || newer.Version < kept.Version && !kept.IsTemporary)
            return kept;
        if (isForEveryone || IsFor(newer))
        {
            PrefsManager.SetString(key, sent);
            return newer;
        }
        return newer.Version > kept.Version ? kept : Packaged<T>(name);
    }

    /// <summary>The document that was taken last, or else the game's own.</summary>
    public static T Last<T>(string key, string name) where T : class, IVersionedConfig, new()
    {
        if (PrefsManager.HasKey(key))
        {
            if (BalanceDocument.ReadSent<T>(name, PrefsManager.GetString(key), Check) is { } kept)
                return kept;
            PrefsManager.DeleteKey(key);
        }
        return Packaged<T>(name);
    }

    static T Packaged<T>(string name) where T : class, IVersionedConfig, new() => BalanceDocument.Read<T>(name, "", Check);

    static void Check(IVersionedConfig document, BalanceReport report) => document.Check(report);

    static bool IsFor(IVersionedConfig document) =>
        document is { Version: > LastForNewPlayers, UseForNewPlayersOnly: false } || MLevelStats.IsNewPlayer;
}
