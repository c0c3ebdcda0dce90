using System.Text.Json;
using Engine;

namespace Game;

/// <summary>Reads balance documents. Whatever holds one can rely on it: a broken or incomplete one isn't handed out.</summary>
public static class BalanceDocument
{
    static readonly Logger Log = new(nameof(BalanceDocument));

    /// <param name="check">Reports what the document lacks.</param>
    /// <exception cref="InvalidDataException">The text is no such document, or the check has found an error.</exception>
    public static T Read<T>(string text, Action<T, BalanceReport> check) where T : new()
    {
        var (document, report) = ReadWithReport(text, check);
        report.ThrowIfErrors();
        foreach (var warning in report.Warnings)
            Log.Warning(warning);
        return document;
    }

    /// <summary>For authors, who want to know all that is wrong.</summary>
    public static (T Document, BalanceReport Report) ReadWithReport<T>(string text, Action<T, BalanceReport> check) where T : new()
    {
        var (document, report) = (new T(), new BalanceReport());
        try
        {
            Records.FillFromStranger(document, text);
            check(document, report);
        }
        catch (Exception error) when (error is JsonException or FormatException)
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
}
