namespace Features;

/// <summary>Tells the repair of old saves what cards take, before any level runs.</summary>
sealed class VaultNumbers : IVaultNumbers
{
    public IEnumerable<(string Key, IReadOnlyList<int> UpgradeAmounts)> Cards =>
        VaultContent.Rewards.Select(card => (card.Key, (IReadOnlyList<int>)Enumerable.Range(0, VaultBuff.Levels).Select(level => VaultContent.GetCopies(
            card.Value is RewardId.VaultCardFlashTrap or RewardId.VaultCardSpaceInvaders ? VaultBuffRarity.Unique : VaultBuffRarity.Common, level)).ToArray()));

    public IReadOnlyList<int> EvolutionSteps => GameBalanceConfig.PackagedVaultSteps;
}
