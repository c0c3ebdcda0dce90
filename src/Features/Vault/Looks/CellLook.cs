namespace Features;

/// <summary>The look of the charging cells that unique cards run on.</summary>
sealed class CellLook : IAddsTo<RewardId, RewardLook>
{
    public IReadOnlyDictionary<RewardId, RewardLook> Entries { get; } = new Dictionary<RewardId, RewardLook>
    {
        [RewardId.CurrencyChargingCell] = new(VaultIcons.Cell, "vault_cells") { Rarity = RarityLook.Epic },
    };
}
