namespace Features;

/// <summary>
/// Players who collect cars have no use for the vault's hammers and cards. They are given gems, or parts for a finished level. What they pay for is exchanged
/// by <see cref="CollectorsGoods"/>, before they see it; or here, if they have chosen the cars while the payment was on its way.
/// </summary>
sealed class WorkshopExchange(AutoparkBalance balance, CollectionChoice choice, GameStats stats, GameBalanceService game) : IRewardInterceptor
{
    public Reward? Replace(Reward reward) => !choice.IsCars ? reward : reward switch
    {
        { ID: RewardId.CurrencyHammer, IsBought: true } => reward.For(choice),
        { ID: RewardId.CurrencyHammer } when reward.Source == RewardSource.LevelCompletion =>
            Some(reward, RewardId.CurrencyAutoparkParts, AutoparkBalance.ByState(balance.LevelUpRewards, stats.LevelNumber).Parts),
        _ when FindPrice(reward) is { } gems => Some(reward, RewardId.CurrencyGem, (int)(gems * reward.GetRawAmount().GetValue())),
        _ => reward,
    };

    /// <summary>Null when nothing is left after rounding down.</summary>
    static Reward? Some(Reward reward, RewardId currency, int amount) => amount >= 1 ? reward.TurnedInto(currency, RewardType.Currency, amount) : null;

    /// <summary>The gems for one piece. Null for rewards that the player gets as they are.</summary>
    float? FindPrice(Reward reward) =>
        reward.ID == RewardId.CurrencyHammer ? balance.WorkshopHammerGems : reward.Type == RewardType.VaultCard ? FindCardPrice(reward) : null;

    /// <summary>Null for cards that every player may have.</summary>
    float? FindCardPrice(Reward reward)
    {
        var rarity = RewardIdHelper.RandomVaultCards.Contains(reward.ID) ? RewardIdHelper.RandomVaultCards.KeyOf(reward.ID)
            : game.BalanceConfig.VaultBuffs.FirstOrDefault(card => VaultContent.Rewards.GetValueOrDefault(card.ID) == reward.ID)?.Rarity;
        return rarity == VaultBuffRarity.Unique ? null : balance.WorkshopCardGems.FirstOrDefault(card => card.CardRarity == rarity)?.Gems;
    }
}
