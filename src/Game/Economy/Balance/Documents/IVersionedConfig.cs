namespace Game;

/// <summary>A balance document of which a newer version can take the place of an older one.</summary>
public interface IVersionedConfig
{
    int Version { get; }

    /// <summary>Players who have already begun keep their document.</summary>
    bool UseForNewPlayersOnly => false;

    /// <summary>Any other version may replace this one, even an older one.</summary>
    bool IsTemporary => false;

    /// <summary>Reports why this game couldn't use the document.</summary>
    void Check(BalanceReport report);
}
