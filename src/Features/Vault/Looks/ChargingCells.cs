namespace Features;

/// <summary>What charges the cards that only events bring.</summary>
sealed class ChargingCells : IAddsTo<RewardId, RewardLook>
{
    public IReadOnlyDictionary<RewardId, RewardLook> Entries { get; } = new Dictionary<RewardId, RewardLook>
    {
        [RewardId.CurrencyChargingCell] = new(VaultIcons.Cell, "vault_cells") { Rarity = RarityLook.Rare },
    };
}
