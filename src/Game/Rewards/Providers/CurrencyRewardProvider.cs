namespace Game;

/// <summary>Gives all currencies that are kept together, each through a provider of its own.</summary>
sealed class CurrencyRewardProvider(GameStats stats, RewardProviderArgs args) : IRewardProvider
{
    readonly Dictionary<RewardId, CurrencyIntRewardProvider> _providers = [];

    /// <summary>Keys are never given: nothing in the game is opened with them any more.</summary>
    public bool Gives(Reward reward) =>
        reward.Type == RewardType.Currency && reward.ID != RewardId.CurrencyKey && CurrencyStatsData.AllCurrencyStats.ContainsKey(reward.ID);

    public Task ApplyReward(Reward reward, Node? startPoint, float multiplier, string? sourceType, RewardAnimationSpeed speed) =>
        Take(reward, multiplier).ApplyReward(reward, startPoint, multiplier, sourceType, speed);

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => Take(reward, multiplier).ApplyImmediate(reward, multiplier, sourceType);

    public RewardContext GetRewardContext(Reward reward) => Get(reward.ID).GetRewardContext(reward);

    public void FlushCache()
    {
        foreach (var currency in stats.CurrencyStats.GetAllCurrentTypes().Where(CurrencyStatsData.AllCurrencyStats.ContainsKey).ToArray())
            Get(currency).FlushCache();
    }

    public void Clear()
    {
        foreach (var provider in _providers.Values)
            provider.Clear();
    }

    CurrencyIntRewardProvider Take(Reward reward, float multiplier)
    {
        if (reward.IsBought)
            stats.CurrencyStats.CountBought(reward.ID, reward.GetIntAmount(multiplier));
        return Get(reward.ID);
    }

    CurrencyIntRewardProvider Get(RewardId currency)
    {
        if (!_providers.TryGetValue(currency, out var provider))
            _providers.Add(currency, provider = new(currency, stats, args));
        return provider;
    }
}
