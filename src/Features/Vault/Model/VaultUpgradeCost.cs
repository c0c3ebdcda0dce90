namespace Features;

/// <summary>What the next level of a card takes.</summary>
/// <param name="Currency">Hammers, or charging cells for the unique ones.</param>
public sealed record VaultUpgradeCost(int Copies, RewardId Currency, int Price)
{
    public Sprite Icon => Currency == RewardId.CurrencyHammer ? Art.Icon.Hammer : VaultIcons.Cell;
}
