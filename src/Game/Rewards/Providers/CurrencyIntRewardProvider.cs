namespace Game;

/// <summary>Gives one of the currencies that are counted in whole numbers.</summary>
sealed class CurrencyIntRewardProvider(RewardId id, GameStats stats, RewardProviderArgs args) : RewardProvider<int>(args)
{
    readonly CurrencyStatsData.Data _data = CurrencyStatsData.AllCurrencyStats[id];

    protected override RewardId Currency => id;
    protected override IRewardBalanceProvider<int> Balance { get; } = stats.Get(id);

    protected override int Cash
    {
        get => stats.CurrencyStats.GetCache(id);
        set => stats.CurrencyStats.SetCache(id, value);
    }

    protected override string AnalyticsName => _data.AnalyticsName;

    public override bool Gives(Reward reward) => reward.ID == id;
    public override RewardContext GetRewardContext(Reward reward) => _data.Context;

    protected override int GetAmount(Reward reward, float multiplier) => reward.GetIntAmount(multiplier);
}
