namespace Game;

/// <summary>What chests cost and hold, and how likely a legendary one holds its manager.</summary>
public sealed partial class GameBalanceConfig : IChestNumbers
{
    readonly List<Pair<LootBoxType, int>> _chestShopPrices = [];
    readonly List<Pair<LootBoxType, LootParameters>> _managerParameters = [];
    readonly LegendaryDropSettings _legendaryDrop = new();

    public LegendaryDropSettings LegendaryDrop => _legendaryDrop;

    public int GetChestShopPrice(LootBoxType type) => _chestShopPrices.Find(price => price.Key == GetBalanceChestType(type))?.Value ?? 0;

    /// <summary>A chest that this document doesn't describe is as in the document that came with the game.</summary>
    /// <exception cref="KeyNotFoundException">Neither knows the chest.</exception>
    public IChestLootParameters GetLootParameters(LootBoxType chest) =>
        FindLoot(chest) ?? Packaged.FindLoot(chest) ?? throw new KeyNotFoundException($"The balance doesn't say what the chest {chest} holds.");

    LootParameters? FindLoot(LootBoxType chest) => _managerParameters.Find(pair => pair.Key == GetBalanceChestType(chest))?.Value;

    /// <summary>The legendary chests of all events are the same inside.</summary>
    static LootBoxType GetBalanceChestType(LootBoxType chest) =>
        BaseLootBoxConfig.LootBoxData.GetValueOrDefault(chest) is EventLegendaryLootBoxData ? LootBoxType.Legendary : chest;

    void CheckChests(BalanceReport report)
    {
        report.Require(!_chestShopPrices.HasDoubles() && !_managerParameters.HasDoubles(), "a chest is described twice");
        foreach (var chest in _managerParameters)
        {
            report.Require(chest.Value.YBourbon >= 1, $"the most bourbon in the chest {chest.Key} is less than the least");
            report.CheckLoot(chest.Key, chest.Value);
        }
    }
}
