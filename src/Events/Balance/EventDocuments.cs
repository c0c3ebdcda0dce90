namespace Events;

/// <summary>The documents that the runs of an event name by their keys. What no server sends, the game has brought along: "{}" says so, too.</summary>
public static class EventDocuments
{
    static readonly Logger Log = new(nameof(EventDocuments));

    /// <summary>Whether the game has a text for each key.</summary>
    public static bool AreThere(MRemoteConfig remote, IReadOnlyList<string> balanceKeys) =>
        balanceKeys.All(key => remote.GetFeatureFlagString(key).Length > 0 || BalanceDocument.Packaged(key).Length > 0);

    /// <summary>The newest that was ever sent and is good, or the packaged one.</summary>
    /// <param name="balanceKey">Of the run; empty when it names none.</param>
    /// <param name="packaged">The name of the game's own, in assets/balance.</param>
    /// <param name="savedAs">Where the document taken last is kept.</param>
    /// <param name="isBegun">Somebody plays by it already, and goes on with the one taken last.</param>
    public static T Load<T>(MRemoteConfig remote, string balanceKey, string packaged, string savedAs, bool isBegun = false) where T : class, IVersionedConfig, new()
    {
        return isBegun ? VersionedDocuments.Last(savedAs, ReadOwn)
            : VersionedDocuments.Choose(balanceKey == "" ? "" : remote.GetFeatureFlagString(balanceKey), savedAs, ReadOwn, isForEveryone: true);

        T ReadOwn() => BalanceDocument.Read<T>(BalanceDocument.Packaged(packaged), (document, report) => document.Check(report));
    }

    /// <summary>What a server has sent for one run, if one could play with it, or else the game's own.</summary>
    /// <inheritdoc cref="Load"/>
    public static T OfRun<T>(MRemoteConfig remote, string balanceKey, string packaged, Action<T, BalanceReport> check) where T : new()
    {
        var sent = balanceKey == "" ? "" : remote.GetDocument(balanceKey);
        try
        {
            if (sent.Length > 0)
                return BalanceDocument.Read(sent, check);
        }
        catch (InvalidDataException error)
        {
            Log.Error(error, $"Nobody could play with {balanceKey}");
        }
        return BalanceDocument.Read(BalanceDocument.Packaged(packaged), check);
    }
}
