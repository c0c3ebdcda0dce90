namespace Features;

/// <summary>Cards that the player has got together, as the screen turns them over.</summary>
/// <param name="Before">How far the vault had evolved before. None where the cards don't count for it.</param>
/// <param name="IsForged">The card itself has come, and not its blueprint.</param>
sealed record VaultLoot(IReadOnlyList<VaultLootCard> Cards, VaultStanding? Before, bool IsForged = false)
{
    public int Count => Cards.Sum(card => card.Count);

    /// <param name="cards">One for each copy, in the order in which they came.</param>
    /// <param name="known">Cards that the player had before.</param>
    public static VaultLoot Of(IEnumerable<VaultBuff> cards, VaultStanding? before, IReadOnlySet<VaultBuff> known) =>
        new([.. cards.CountBy(card => card).Select(card => new VaultLootCard(card.Key, card.Value, !card.Key.IsForgeable && !known.Contains(card.Key)))], before);
}

/// <param name="IsNew">The player didn't have it before.</param>
sealed record VaultLootCard(VaultBuff Card, int Count, bool IsNew);
