using LiveOps;

namespace Features;

/// <summary>What rules can ask about the cards.</summary>
sealed class VaultValues(VaultBuffsService vault) : IClientValueSource
{
    public int? GetVaultCardBalance(VaultCardType card) =>
        vault.Cards.FirstOrDefault(owned => owned.Reward == BackendIds.Of(card)) is { } owned ? owned.Copies : null;
}
