namespace Game;

/// <summary>What a store needs to know to sell something.</summary>
public sealed record Sale(string TransactionId, StoreProduct Product, IReadOnlyList<Reward> Goods)
{
    /// <summary>Kept in the store's books, too, because another machine's game may replace the save that knows it.</summary>
    public Deal? Deal { get; init; }
}
