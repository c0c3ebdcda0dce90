using System.Text.Json;

namespace Game;

/// <summary>Reads balance documents. Broken and incomplete ones are never returned.</summary>
public static class BalanceDocument
{
    static readonly Logger Log = new(nameof(BalanceDocument));

    /// <summary>
    /// Lays a server's document over the game's own, so a server only sends what differs. An entry or section that the game can't run with is left
    /// out, and the game's own stays. The game's own document isn't checked here: tests know that it is sound.
    /// </summary>
    /// <param name="name">The game's own document in assets/balance, without its ending.</param>
    /// <param name="sent">Empty when no server says anything.</param>
    /// <param name="check">Reports what the game can't run with.</param>
    public static T Read<T>(string name, string sent, Action<T, BalanceReport> check) where T : class, new() => Read(name, sent, Lay<T>, check);

    /// <inheritdoc cref="Read{T}(string, string, Action{T, BalanceReport})"/>
    /// <param name="lay">Reads the second text over the first one.</param>
    public static T Read<T>(string name, string sent, Func<string, string, T> lay, Action<T, BalanceReport> check) where T : class =>
        ReadSent(name, sent, lay, check) ?? AssetLibrary.Require($"balance/{name}.json", own => lay(own, "{}"));

    /// <summary>The server's document over the game's own. Null when the game can't take anything of it, for callers with another choice.</summary>
    internal static T? ReadSent<T>(string name, string sent, Action<T, BalanceReport> check) where T : class, new() => ReadSent(name, sent, Lay<T>, check);

    /// <summary>Reads a document that has to be complete by itself: what only costs an entry of a server's document counts as an error here.</summary>
    /// <exception cref="InvalidDataException">The text is no such document, or the check has found something.</exception>
    public static T Read<T>(string text, Action<T, BalanceReport> check) where T : new()
    {
        var (document, report) = ReadWithReport(text, check);
        foreach (var warning in report.Warnings)
            report.AddError(warning);
        report.ThrowIfErrors();
        return document;
    }

    /// <summary>Reads a document for authors, who want to know everything that is wrong with it.</summary>
    public static (T Document, BalanceReport Report) ReadWithReport<T>(string text, Action<T, BalanceReport> check) where T : new()
    {
        var (document, report) = (new T(), new BalanceReport());
        try
        {
            Records.FillFromStranger(document, text);
            check(document, report);
        }
        catch (Exception error) when (error is JsonException or FormatException or InvalidDataException)
        {
            report.AddError(error.Message);
        }
        return (document, report);
    }

    /// <summary>The text of a document that came with the game; empty when there is none of this name.</summary>
    internal static string Packaged(string name) => new AssetLibrary(Log.Error).Load<string>($"balance/{name}.json", required: false) ?? "";

    /// <summary>The text that a server has sent under a name; empty when it says nothing.</summary>
    internal static string GetDocument(this MRemoteConfig remote, string name) =>
        remote.GetFeatureFlagString(name) is var text && MRemoteConfig.IsJsonEmpty(text) ? "" : text;

    static T? ReadSent<T>(string name, string sent, Func<string, string, T> lay, Action<T, BalanceReport> check) where T : class =>
        sent.Length == 0 || MRemoteConfig.IsJsonEmpty(sent) ? null : new SentDocument<T>(name, Packaged(name), lay, check).Read(sent);

    static T Lay<T>(string own, string sent) where T : notnull, new()
    {
        var document = Records.FromText<T>(own);
        Records.FillFromStranger(document, sent);
        return document;
    }
}
