using Engine;

namespace Game;

/// <summary>Decides between the document that came with the game, the one taken earlier, and the one that a server sends.</summary>
public static class VersionedDocuments
{
    /// <summary>What a remote value holds when no server has anything to say.</summary>
    const string Default = "default";

    /// <summary>The last version that only new players were given.</summary>
    const int LastForNewPlayers = 2;

    static readonly Logger Log = new(nameof(VersionedDocuments));

    /// <param name="sent">The text of the remote value.</param>
    /// <param name="key">Where the document taken last is saved.</param>
    /// <param name="isForEveryone">Whoever plays takes a newer version, whatever it says about new players.</param>
    public static T Choose<T>(string sent, string key, Func<T> packaged, bool isForEveryone) where T : class, IVersionedConfig, new()
    {
        if (sent.Length == 0 || MRemoteConfig.IsJsonEmpty(sent))
        {
            PrefsManager.DeleteKey(key);
            return packaged();
        }
        var kept = Kept<T>(key) ?? packaged();
        if (sent == Default || Read<T>(sent) is not { } newer || newer.Version == kept.Version || newer.Version < kept.Version && !kept.IsTemporary)
            return kept;
        if (isForEveryone || IsFor(newer))
        {
            PrefsManager.SetString(key, sent);
            return newer;
        }
        return newer.Version > kept.Version ? kept : packaged();
    }

    /// <summary>The one that was chosen last.</summary>
    public static T Last<T>(string key, Func<T> packaged) where T : class, IVersionedConfig, new() => Kept<T>(key) ?? packaged();

    static bool IsFor(IVersionedConfig document) =>
        document is { Version: > LastForNewPlayers, UseForNewPlayersOnly: false } || MLevelStats.IsNewPlayer;

    static T? Kept<T>(string key) where T : class, IVersionedConfig, new()
    {
        if (!PrefsManager.HasKey(key))
            return null;
        var kept = Read<T>(PrefsManager.GetString(key));
        if (kept is null)
            PrefsManager.DeleteKey(key);
        return kept;
    }

    /// <summary>Null when the text is no such document, or lacks something.</summary>
    static T? Read<T>(string text) where T : class, IVersionedConfig, new()
    {
        try
        {
            return BalanceDocument.Read<T>(text, (document, report) => document.Check(report));
        }
        catch (Exception error)
        {
            Log.Error(error, $"{typeof(T).Name} is no good");
            return null;
        }
    }
}
