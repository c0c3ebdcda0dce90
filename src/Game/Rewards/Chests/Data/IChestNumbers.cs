namespace Game;

/// <summary>What chests cost and hold where the player is: the highway and each event have their own numbers.</summary>
public interface IChestNumbers
{
    /// <summary>Gems; 0 for a chest without a price.</summary>
    int GetChestShopPrice(LootBoxType type);

    /// <exception cref="KeyNotFoundException">There are no numbers for this chest.</exception>
    IChestLootParameters GetLootParameters(LootBoxType chest);
}

/// <summary>The numbers of an event's own chests. All other chests cost and hold the same there as on the highway.</summary>
public sealed class LevelEventChestNumbers(LevelEventBalanceConfig balance, IChestNumbers highway) : IChestNumbers
{
    public int GetChestShopPrice(LootBoxType type) => balance.ChestShopPrices.TryGetValue(type, out var price) ? price : highway.GetChestShopPrice(type);
    public IChestLootParameters GetLootParameters(LootBoxType chest) => balance.GetLootParameters(chest) ?? highway.GetLootParameters(chest);
}
