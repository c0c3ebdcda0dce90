using System.Text.Json;
using Engine;
using LiveOps;

namespace Backend;

/// <summary>What people write for the backend. The balance is read once a month, all else whenever it is needed.</summary>
public sealed record BackendContent
{
    static readonly Logger Log = Logger.For<BackendContent>();

    /// <summary>The balance as it is on a day; dates of events follow the calendar.</summary>
    public required Func<DateTime, BalanceDocuments> Balance { get; init; }

    /// <summary>The remote values for all games: JSON documents over those that came with the game.</summary>
    public Func<IReadOnlyList<string>> Features { get; init; } = () => [];

    /// <summary>Letters to everybody. Who opens the game while one is out finds it in his mailbox, once.</summary>
    public Func<IReadOnlyList<MailboxItemDto>> Letters { get; init; } = () => [];

    /// <summary>The texts of the letters in a language, by key; null when there are none.</summary>
    public Func<string, IReadOnlyDictionary<string, string>?> Texts { get; init; } = _ => null;

    /// <summary>The documents beside the program.</summary>
    public static BackendContent FromAssets(DataFolder? cache = null) => From(AssetLibrary.Folder, cache);

    internal static BackendContent From(string folder, DataFolder? cache = null)
    {
        var (assets, files) = (new AssetLibrary(folder, Log.Error), new EditedFiles(folder));
        return new()
        {
            Balance = now => BalanceDocuments.Read(Path.Combine(folder, "balance/live-ops"), now, cache),
            Features = () => files.ReadAll("remote", ReadFeatures),
            Letters = () => files.Read("balance/letters.json", ReadLetters) ?? [],
            Texts = language => $"texts/{language}/letters.texts.json" is var file && assets.Exists(file) ? assets.Load<Dictionary<string, string>>(file) : null,
        };
    }

    static string ReadFeatures(string text)
    {
        FeatureDefinition.Parse([text]);
        return text;
    }

    static IReadOnlyList<MailboxItemDto> ReadLetters(string text)
    {
        using var document = JsonDocument.Parse(text);
        return document.RootElement.ValueKind == JsonValueKind.Array
            ? [.. document.RootElement.EnumerateArray().Index().Select(entry => ReadLetter(entry.Item, entry.Index + 1)).OfType<MailboxItemDto>()]
            : throw new JsonException("The letters stand in a list.");
    }

    /// <summary>One that can't be read is left out alone.</summary>
    static MailboxItemDto? ReadLetter(JsonElement text, int number)
    {
        try
        {
            return text.Deserialize<MailboxItemDto>(DocumentJson.Options) is { ReasonId.Length: > 0 } letter ? letter : throw new JsonException("It needs a ReasonId.");
        }
        // The second is for gifts that don't say of which kind they are.
        catch (Exception error) when (error is JsonException or NotSupportedException)
        {
            Log.Error($"Letter {number} can't be read: {error.Message}");
            return null;
        }
    }
}
