namespace Game;

/// <summary>Gives money of the running level.</summary>
public sealed class MoneyRewardProvider(MLevelStats levelStats, RewardProviderArgs args) : RewardProvider<double>(args)
{
    bool _isLocked;

    protected override RewardId Currency => RewardId.Money;
    protected override IRewardBalanceProvider<double> Balance => levelStats.Stats;

    protected override double Cash
    {
        get => PrefsManager.GetDouble(levelStats.GetMoneyCashKey());
        set => PrefsManager.SetDouble(levelStats.GetMoneyCashKey(), value);
    }

    protected override bool IsAvailable => !_isLocked;

    /// <summary>What was paid for and comes when the level is done waits for the next one.</summary>
    public override bool Gives(Reward reward) => reward.Type.IsMoney && !(_isLocked && reward.IsBought);

    public override RewardContext GetRewardContext(Reward reward) =>
        reward.Type == RewardType.LevelEventInvestorMoney ? RewardContext.AllLevelEvents : RewardContext.Everywhere;

    /// <summary>The level is done: its money goes with it, also what still flies.</summary>
    internal void Lock()
    {
        _isLocked = true;
        Drop();
    }

    protected override double GetAmount(Reward reward, float multiplier) => reward.GetAmount(multiplier).GetValue();

    protected override void Add(double amount)
    {
        base.Add(amount);
        // The level saves its money only once a second, but what was on its way leaves that record now.
        levelStats.Save();
    }
}
