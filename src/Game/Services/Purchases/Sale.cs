namespace Game;

/// <summary>What a store needs to know to sell something.</summary>
public sealed record Sale(string TransactionId, StoreProduct Product, IReadOnlyList<Reward> Goods)
{
    /// <summary>For its books: the save that knows it may give way to another machine's.</summary>
    public Deal? Deal { get; init; }
}
