namespace Features;

/// <summary>Whoever collects cars has no use for the vault's hammers and cards: he gets gems, or parts for a finished level.</summary>
sealed class WorkshopExchange(AutoparkBalance balance, CollectionChoice choice, GameStats stats, GameBalanceService game) : IRewardInterceptor
{
    public Reward? Replace(Reward reward) => !choice.IsCars ? reward : reward switch
    {
        { ID: RewardId.CurrencyHammer } when reward.Source == RewardSource.LevelCompletion =>
            Some(RewardId.CurrencyAutoparkParts, AutoparkBalance.ByState(balance.LevelUpRewards, stats.LevelNumber).Parts, reward),
        _ when FindPrice(reward) is { } gems => Some(RewardId.CurrencyGem, gems * reward.GetIntAmount(), reward),
        _ => reward,
    };

    /// <summary>Gems for a piece. None for what the player gets as it is.</summary>
    public float? FindPrice(Reward reward) =>
        !choice.IsCars ? null : reward.ID == RewardId.CurrencyHammer ? balance.WorkshopHammerGems : reward.Type == RewardType.VaultCard ? FindCardPrice(reward) : null;

    /// <summary>Less than one is nothing.</summary>
    static Reward? Some(RewardId currency, float amount, Reward reward) => amount >= 1 ? new(currency, RewardType.Currency, (int)amount, reward.Source) : null;

    /// <summary>None for cards that everybody may have.</summary>
    float? FindCardPrice(Reward reward)
    {
        var rarity = RewardIdHelper.RandomVaultCards.Contains(reward.ID) ? RewardIdHelper.RandomVaultCards.KeyOf(reward.ID)
            : game.BalanceConfig.VaultBuffs.FirstOrDefault(card => VaultContent.Rewards.GetValueOrDefault(card.ID) == reward.ID)?.Rarity;
        return rarity == VaultBuffRarity.Unique ? null : balance.WorkshopCardGems.FirstOrDefault(card => card.CardRarity == rarity)?.Gems;
    }
}
