namespace Events;

/// <summary>What the exchange of an event trades, and where it is saved.</summary>
/// <param name="Coin">The event's own currency. The salesman takes nothing else.</param>
/// <param name="Document">What he sells, in assets/balance. A run can name a newer one as the first of its keys.</param>
/// <param name="Handful">So many coins there are for gems at a time.</param>
/// <param name="Gifts">The coins for each commercial of a day.</param>
public sealed record ExchangePlan(RewardId Coin, string Document, int Handful, params IReadOnlyList<int> Gifts)
{
    /// <summary>What the salesman wears and says.</summary>
    public required Guise Guise { get; init; }

    /// <summary>For money. Where there are any, he shows his back, too.</summary>
    public IReadOnlyList<Deal> Packs { get; init; } = [];

    /// <summary>What the log of events calls it.</summary>
    public required string Report { get; init; }

    /// <summary>What is left of each good. Like those of the gifts, it bears the event's mark: a new run begins without them.</summary>
    public required string StockKey { get; init; }

    /// <summary>The newest document that a server has sent.</summary>
    public required string DocumentKey { get; init; }

    /// <summary>How many commercials he has paid for on the day of the last one, and when that was.</summary>
    public required string GiftsKey { get; init; }

    public required string LastGiftKey { get; init; }

    /// <summary>At this level of the event, he also sells what says nothing of a level.</summary>
    public int LastLevel { get; init; } = 21;

    /// <summary>A document of the event may say what he sells, in place of his own.</summary>
    internal Func<MRemoteConfig, IReadOnlyList<string>, RemoteLteSoftShopConfig?> FromEvent { get; init; } = static (_, _) => null;

    /// <param name="balanceKeys">Those that the run names.</param>
    internal RemoteLteSoftShopConfig ReadTerms(MRemoteConfig remote, IReadOnlyList<string> balanceKeys) =>
        FromEvent(remote, balanceKeys) ?? EventDocuments.Load<RemoteLteSoftShopConfig>(remote, balanceKeys.FirstOrDefault(""), Document, DocumentKey);
}
