namespace Features;

/// <summary>How far the vault has evolved. The screen that turns over new cards counts with it, too.</summary>
/// <param name="Level">From 0.</param>
/// <param name="Cards">Cards that have come since that level was reached.</param>
public sealed record VaultStanding(GameBalanceConfig Balance, int Level, int Cards)
{
    public bool IsLast => Level >= Balance.LastVaultLevel;

    /// <summary>Cards that lead to the next level.</summary>
    public int Needed => Balance.GetCardAmountForEvolution(Level);

    /// <summary>The standing after one more card. As a property, it would be written out with the record, and so would its own, without end.</summary>
    public VaultStanding GetNext() => !IsLast && Cards + 1 >= Needed ? new(Balance, Level + 1, Cards + 1 - Needed) : this with { Cards = Cards + 1 };
}
