namespace Features;

/// <summary>What unique cards run on, wherever it is won.</summary>
sealed class CellLook : IAddsTo<RewardId, RewardLook>
{
    public IReadOnlyDictionary<RewardId, RewardLook> Entries { get; } = new Dictionary<RewardId, RewardLook>
    {
        [RewardId.CurrencyChargingCell] = new(VaultIcons.Cell, "vault_cells") { Rarity = RarityLook.Epic },
    };
}
