using System.Text.Json;
using Engine;
using LiveOps;

namespace Backend;

/// <summary>What people write for the backend. It is read whenever it is needed, so a change needs no restart.</summary>
public sealed record BackendContent
{
    static readonly Logger Log = Logger.For<BackendContent>();

    /// <summary>The balance as it is on a day; dates of events follow the calendar.</summary>
    public required Func<DateTime, BalanceDocuments> Balance { get; init; }

    /// <summary>The remote values for all games: JSON documents over those that came with the game.</summary>
    public Func<IReadOnlyList<string>> Features { get; init; } = () => [];

    /// <summary>Letters to everybody. Who opens the game while one is out finds it in his mailbox, once.</summary>
    public Func<IReadOnlyList<MailboxItemDto>> Letters { get; init; } = () => [];

    /// <summary>The documents beside the program.</summary>
    public static BackendContent FromAssets(DataFolder? cache = null)
    {
        var folder = Path.Combine(AppContext.BaseDirectory, "assets");
        var assets = new AssetLibrary(folder, Log.Error);
        return new()
        {
            Balance = now => BalanceDocuments.Read(PackagedBalance.Folder, now, cache),
            Features = () => assets.LoadAll<string>("remote"),
            Letters = () => ReadLetters(assets.Load<string>("balance/letters.json") ?? "[]"),
        };
    }

    /// <summary>A slip of the pen must not keep the players out.</summary>
    static IReadOnlyList<MailboxItemDto> ReadLetters(string text)
    {
        try
        {
            return JsonSerializer.Deserialize<MailboxItemDto[]>(text, DocumentJson.Options)!;
        }
        catch (JsonException error)
        {
            Log.Error(error, "The letters cannot be read");
            return [];
        }
    }
}
