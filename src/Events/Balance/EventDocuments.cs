namespace Events;

/// <summary>The documents that an event's run names by their keys. If the server sends none, or only "{}", the document packaged with the game is read.</summary>
public static class EventDocuments
{
    /// <summary>Whether the game has a text for each key.</summary>
    public static bool AreThere(MRemoteConfig remote, IReadOnlyList<string> balanceKeys) =>
        balanceKeys.All(key => remote.GetFeatureFlagString(key).Length > 0 || BalanceDocument.Packaged(key).Length > 0);

    /// <summary>The newest valid document that a server ever sent, or the packaged one.</summary>
    /// <param name="balanceKey">The run's key; empty when the run names none.</param>
    /// <param name="packaged">The name of the packaged document, in assets/balance.</param>
    /// <param name="savedAs">The save key of the document used last.</param>
    /// <param name="isBegun">The player is in the middle of the run, which goes on with the document used last.</param>
    public static T Load<T>(MRemoteConfig remote, string balanceKey, string packaged, string savedAs, bool isBegun = false) where T : class, IVersionedConfig, new() =>
        isBegun ? VersionedDocuments.Last<T>(savedAs, packaged)
            : VersionedDocuments.Choose<T>(balanceKey == "" ? "" : remote.GetFeatureFlagString(balanceKey), savedAs, packaged, isForEveryone: true);

    /// <summary>The document that a server has sent for one run, laid over the packaged one.</summary>
    /// <inheritdoc cref="Load"/>
    public static T OfRun<T>(MRemoteConfig remote, string balanceKey, string packaged, Action<T, BalanceReport> check) where T : class, new() =>
        BalanceDocument.Read(packaged, balanceKey == "" ? "" : remote.GetDocument(balanceKey), check);
}
