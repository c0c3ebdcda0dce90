using Engine;

namespace Game;

/// <summary>Gives currencies, each through a provider of its own.</summary>
sealed class CurrencyRewardProvider(GameStats stats, IEnumerable<ICurrencyRewardProvider> special, IEnumerable<IRewardLog> logs) : IRewardProvider
{
    readonly Dictionary<RewardId, IRewardProvider> _providers = special.ToDictionary(provider => provider.Currency, IRewardProvider (provider) => provider);

    public IReadOnlyList<RewardType> Types { get; } = [RewardType.Currency];

    /// <summary>There is nothing left that keys would open.</summary>
    public bool CanGive(Reward reward) =>
        reward.ID != RewardId.CurrencyKey && (_providers.ContainsKey(reward.ID) || CurrencyStatsData.AllCurrencyStats.ContainsKey(reward.ID));

    public Task ApplyReward(Reward reward, Node? startPoint, float multiplier, string? sourceType, RewardAnimationSpeed speed) =>
        Get(reward.ID).ApplyReward(reward, startPoint, multiplier, sourceType, speed);

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => Get(reward.ID).ApplyImmediate(reward, multiplier, sourceType);

    public RewardContext GetRewardContext(Reward reward) => Get(reward.ID).GetRewardContext(reward);

    public void FlushCache()
    {
        foreach (var currency in stats.CurrencyStats.GetAllCurrentTypes().Where(CurrencyStatsData.AllCurrencyStats.ContainsKey).ToArray())
            Get(currency);
        ForEach(provider => provider.FlushCache());
    }

    public void PostFlushCache() => ForEach(provider => provider.PostFlushCache());
    public void Clear() => ForEach(provider => provider.Clear());

    IRewardProvider Get(RewardId currency)
    {
        if (!_providers.TryGetValue(currency, out var provider))
            _providers.Add(currency, provider = new CurrencyIntRewardProvider(currency, stats, logs));
        return provider;
    }

    void ForEach(Action<IRewardProvider> call)
    {
        foreach (var provider in _providers.Values)
            call(provider);
    }
}
