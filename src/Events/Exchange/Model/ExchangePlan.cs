namespace Events;

/// <summary>What the exchange of an event trades, and where it is saved.</summary>
/// <param name="Coin">The event's own currency, and the only one that the salesman takes for goods.</param>
/// <param name="Document">The salesman's goods, in assets/balance. A run can name a newer document as the first of its keys.</param>
/// <param name="Handful">How many coins are sold for gems at a time.</param>
/// <param name="Gifts">How many coins each commercial of a day pays.</param>
public sealed record ExchangePlan(RewardId Coin, string Document, int Handful, params IReadOnlyList<int> Gifts)
{
    /// <summary>What the salesman wears and says.</summary>
    public required Guise Guise { get; init; }

    /// <summary>The packs for money. If there are any, the salesman can turn around and show them on his back.</summary>
    public IReadOnlyList<Deal> Packs { get; init; } = [];

    /// <summary>The exchange's name in the event log.</summary>
    public required string Report { get; init; }

    /// <summary>The name that its window has there.</summary>
    public string Window { get; init; } = "SeasonEventExchangeShopScreen";

    /// <summary>The name of its commercials for coins there.</summary>
    public required string Commercial { get; init; }

    /// <summary>Where the stock of each good is saved. Like the keys of the gifts, it bears the event's mark, so each new run begins without it.</summary>
    public required string StockKey { get; init; }

    /// <summary>Where the newest document that a server has sent is saved.</summary>
    public required string DocumentKey { get; init; }

    /// <summary>Where it is saved how many commercials the player has watched on the day of the last one; below, when that was.</summary>
    public required string GiftsKey { get; init; }

    public required string LastGiftKey { get; init; }

    /// <summary>The level of the event from which on goods are sold that name no level.</summary>
    public int LastLevel { get; init; } = 21;

    /// <summary>The text that says from which step, or after which mine, deck or chest of the event a good is sold.</summary>
    public string Opens { get; init; } = "exchange_opens_step";

    /// <summary>Reads the goods from a document of the event itself, if that has any.</summary>
    internal Func<MRemoteConfig, IReadOnlyList<string>, RemoteLteSoftShopConfig?> FromEvent { get; init; } = static (_, _) => null;

    /// <param name="balanceKeys">The keys that the run names.</param>
    internal RemoteLteSoftShopConfig ReadTerms(MRemoteConfig remote, IReadOnlyList<string> balanceKeys) =>
        FromEvent(remote, balanceKeys) ?? EventDocuments.Load<RemoteLteSoftShopConfig>(remote, balanceKeys.FirstOrDefault(""), Document, DocumentKey);
}
