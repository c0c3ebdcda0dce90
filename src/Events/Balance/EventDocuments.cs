namespace Events;

/// <summary>The documents that the runs of an event name by their keys. What no server sends, the game has brought along: "{}" says so, too.</summary>
public static class EventDocuments
{
    /// <summary>Whether the game has a text for each key.</summary>
    public static bool AreThere(MRemoteConfig remote, IReadOnlyList<string> balanceKeys) =>
        balanceKeys.All(key => remote.GetFeatureFlagString(key).Length > 0 || BalanceDocument.Packaged(key).Length > 0);

    /// <summary>The newest that was ever sent and is good, or the packaged one.</summary>
    /// <param name="balanceKey">Of the run; empty when it names none.</param>
    /// <param name="packaged">The name of the game's own, in assets/balance.</param>
    /// <param name="savedAs">Where the document taken last is kept.</param>
    /// <param name="isBegun">Somebody plays by it already, and goes on with the one taken last.</param>
    public static T Load<T>(MRemoteConfig remote, string balanceKey, string packaged, string savedAs, bool isBegun = false) where T : class, IVersionedConfig, new() =>
        isBegun ? VersionedDocuments.Last<T>(savedAs, packaged)
            : VersionedDocuments.Choose<T>(balanceKey == "" ? "" : remote.GetFeatureFlagString(balanceKey), savedAs, packaged, isForEveryone: true);

    /// <summary>What a server has sent for one run, over the game's own.</summary>
    /// <inheritdoc cref="Load"/>
    public static T OfRun<T>(MRemoteConfig remote, string balanceKey, string packaged, Action<T, BalanceReport> check) where T : class, new() =>
        BalanceDocument.Read(packaged, balanceKey == "" ? "" : remote.GetDocument(balanceKey), check);
}
