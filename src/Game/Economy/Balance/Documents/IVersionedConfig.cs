namespace Game;

/// <summary>A balance document of which a newer version can take the place of an older one.</summary>
public interface IVersionedConfig
{
    int Version { get; }

    /// <summary>Players who have begun keep what they have.</summary>
    bool UseForNewPlayersOnly => false;

    /// <summary>An older version may take its place too.</summary>
    bool IsTemporary => false;

    /// <summary>Whether this game can use it.</summary>
    void Check(BalanceReport report);
}
