using LiveOps;

namespace Features;

/// <summary>Lets the rules of remote values ask about the player's cards.</summary>
sealed class VaultValues(VaultBuffsService vault) : IClientValueSource
{
    public int? GetVaultCardBalance(VaultCardType card) =>
        vault.Cards.FirstOrDefault(owned => owned.Reward == BackendIds.Of(card)) is { } owned ? owned.Copies : null;
}
