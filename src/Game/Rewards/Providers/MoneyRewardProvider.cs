namespace Game;

/// <summary>Gives money of the running level.</summary>
public sealed class MoneyRewardProvider(MLevelStats levelStats, IEnumerable<IRewardLog> logs) : RewardProvider<double>(logs)
{
    bool _isLocked;

    public override IReadOnlyList<RewardType> Types { get; } = [RewardType.Money, RewardType.InvestorMoney, RewardType.LevelEventInvestorMoney];

    private protected override double Cash
    {
        get => PrefsManager.GetDouble(levelStats.GetMoneyCashKey());
        set => PrefsManager.SetDouble(levelStats.GetMoneyCashKey(), value);
    }

    private protected override IRewardBalanceProvider<double> Balance => levelStats.Stats;
    private protected override bool IsAvailable => !_isLocked;

    public override RewardContext GetRewardContext(Reward reward) =>
        reward.Type == RewardType.LevelEventInvestorMoney ? RewardContext.AllLevelEvents : RewardContext.Everywhere;

    /// <summary>The level is done: its money goes with it, also what still flies.</summary>
    public void Lock()
    {
        _isLocked = true;
        Cash = 0;
    }

    private protected override double GetAmount(Reward reward, float multiplier) => reward.GetAmount(multiplier).GetValue();

    private protected override void Add(double amount)
    {
        base.Add(amount);
        // The level saves its money only once a second, but what was on its way leaves that record now.
        levelStats.Save();
    }
}
