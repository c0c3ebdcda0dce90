namespace Game;

/// <summary>What a store needs to know to sell something.</summary>
public sealed record Sale(string TransactionId, StoreProduct Product, IReadOnlyList<Reward> Goods);
