namespace Features;

/// <summary>Gives cards of the vault: one that is named, or any of a rarity.</summary>
sealed class VaultCardRewardProvider(VaultBuffsService vault, Lazy<VaultLootShow> show, Lazy<MUI> ui, Portraits pictures) : IRewardProvider, IRewardVisualSource
{
    public bool Gives(Reward reward) => reward.Type == RewardType.VaultCard && (Find(reward) ?? Draw(reward)) is not null;

    public Task ApplyReward(Reward reward, Node? startPoint, float multiplier, string? sourceType, RewardAnimationSpeed speed) =>
        show.Value.Open(() => Grant(reward, multiplier));

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => Grant(reward, multiplier);

    /// <summary>A named card looks like itself, any card of a rarity like the back of one.</summary>
    public RewardLook? GetLook(Reward reward) =>
        reward.Type != RewardType.VaultCard ? null
        : Find(reward) is { } card ? new(pictures.Of(card), card.Name) { Kind = $"vault_any_{card.Rarity}", Rarity = card.Look, Prefix = "x" }
        : RewardIdHelper.RandomVaultCards.Contains(reward.ID) && RewardIdHelper.RandomVaultCards.KeyOf(reward.ID) is var rarity
            ? new(VaultSurfaces.CardBack(rarity.Look), $"vault_any_{rarity}") { Rarity = rarity.Look, Prefix = "x" }
        : null;

    /// <summary>Only cards that can't be drawn are explained, until the player has them: he may never have heard of them.</summary>
    public bool TryShowPreview(Reward reward)
    {
        if (Find(reward) is not { IsUnique: true, IsOwned: false } card)
            return false;
        ui.Value.ShowModeledWindowByFade<VaultCardPopup, VaultBuff>(card);
        return true;
    }

    IReadOnlyList<VaultBuff> Grant(Reward reward, float multiplier)
    {
        VaultBuff[] cards = [.. Enumerable.Range(0, reward.GetIntAmount(multiplier)).Select(_ => Find(reward) ?? Draw(reward)!)];
        vault.Give(cards, reward.Source);
        return cards;
    }

    VaultBuff? Find(Reward reward) => vault.Cards.FirstOrDefault(card => card.Reward == reward.ID);

    VaultBuff? Draw(Reward reward) =>
        RewardIdHelper.RandomVaultCards.Contains(reward.ID) ? vault.Pick(RewardIdHelper.RandomVaultCards.KeyOf(reward.ID)) : null;
}
