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
    public static BackendContent FromAssets(DataFolder? cache = null)
    {
        var assets = new AssetLibrary(Log.Error);
        return new()
        {
            Balance = now => BalanceDocuments.Read(PackagedBalance.Folder, now, cache),
            Features = () => assets.LoadAll<string>("remote"),
            Letters = () => ReadLetters(assets.Load<string>("balance/letters.json") ?? "[]"),
            Texts = language => $"texts/{language}/letters.texts.json" is var file && assets.Exists(file) ? assets.Load<Dictionary<string, string>>(file) : null,
        };
    }

    /// <summary>A slip of the pen must not keep the players out.</summary>
    static IReadOnlyList<MailboxItemDto> ReadLetters(string text)
    {
        try
        {
            return JsonSerializer.Deserialize<MailboxItemDto[]>(text, DocumentJson.Options) ?? [];
        }
        catch (JsonException error)
        {
            Log.Error(error, "The letters cannot be read");
            return [];
        }
    }
}
