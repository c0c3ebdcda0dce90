namespace Features;

/// <summary>Describes the cards to compensations, badges and quests.</summary>
sealed class CompensatedVault(VaultBuffsService vault) : ICompensatedVault
{
    public IReadOnlyList<VaultCardStanding> Cards =>
    [
        .. vault.Cards.Select(card => new VaultCardStanding(card.Key, card.Rarity, card.IsOwned ? card.Level : null, card.Copies, vault.GetBlueprints(card),
            [.. vault.GetIngredients(card).Select(part => part.Key)])),
    ];

    public bool IsComplete => vault.Cards.All(card => card is { IsOwned: true, IsMaxLevel: true });
    public int UniqueCardMaxLevel => vault.Cards.First(card => card.IsUnique).MaxLevel;
    public int GetCardsToUpgrade(int level) => VaultContent.GetCopies(VaultBuffRarity.Common, level);
    public void SetLevel(string key, int level) => vault.SetLevel(vault[key], level);
}
