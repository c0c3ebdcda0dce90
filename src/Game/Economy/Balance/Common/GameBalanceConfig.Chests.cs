namespace Game;

/// <summary>What chests cost, and how often the dearest keep their promise.</summary>
public sealed partial class GameBalanceConfig
{
    readonly List<Pair<LootBoxType, int>> _chestShopPrices = [];
    readonly LegendaryDropSettings _legendaryDrop = new();

    public LegendaryDropSettings LegendaryDrop => _legendaryDrop;

    /// <summary>Gems; 0 for a chest without a price.</summary>
    public int GetChestShopPrice(LootBoxType type) => _chestShopPrices.Find(price => price.Key == GetBalanceChestType(type))?.Value ?? 0;
}
