namespace Features;

/// <summary>Whoever collects cars has no use for the vault's hammers and cards: he gets gems, or parts for a finished level.</summary>
sealed class WorkshopExchange(AutoparkBalance balance, CollectionChoice choice, GameStats stats, GameBalanceService game) : IRewardInterceptor
{
    public Reward? Replace(Reward reward) => !choice.IsCars ? reward : reward switch
    {
        { ID: RewardId.CurrencyHammer } when reward.Source == RewardSource.LevelCompletion =>
            Some(RewardId.CurrencyAutoparkParts, AutoparkBalance.ByState(balance.LevelUpRewards, stats.LevelNumber).Parts, reward),
        { ID: RewardId.CurrencyHammer } => Some(RewardId.CurrencyGem, balance.WorkshopHammerGems * reward.GetIntAmount(), reward),
        { Type: RewardType.VaultCard } when FindPrice(reward) is { } price => Some(RewardId.CurrencyGem, price * reward.GetIntAmount(), reward),
        _ => reward,
    };

    /// <summary>Less than one is nothing.</summary>
    static Reward? Some(RewardId currency, float amount, Reward reward) => amount >= 1 ? new(currency, RewardType.Currency, (int)amount, reward.Source) : null;

    /// <summary>None for cards that everybody may have.</summary>
    float? FindPrice(Reward reward)
    {
        var rarity = RewardIdHelper.RandomVaultCards.Contains(reward.ID) ? RewardIdHelper.RandomVaultCards.KeyOf(reward.ID)
            : game.BalanceConfig.VaultBuffs.FirstOrDefault(card => VaultContent.Rewards.GetValueOrDefault(card.ID) == reward.ID)?.Rarity;
        return rarity == VaultBuffRarity.Unique ? null : balance.WorkshopCardGems.FirstOrDefault(card => card.CardRarity == rarity)?.Gems;
    }
}
