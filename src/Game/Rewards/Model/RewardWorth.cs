namespace Game;

/// <summary>
/// How much rewards are worth on the running level. Each reward asks for it by itself, so that every list and popup shows what will really be
/// given.
/// </summary>
public sealed class RewardWorth : IDisposable
{
    // Tests and the robot run several games in one process, each on its thread.
    [ThreadStatic] static RewardWorth? _current;

    readonly ILevelIncome _income;
    readonly InvestorRewardCalculator _investor;
    readonly IReadOnlyList<IRewardFactor> _factors;

    public RewardWorth(ILevelIncome income, InvestorRewardCalculator investor, IEnumerable<IRewardFactor> factors, LevelPlan plan, CollectionChoice collection)
    {
        (_income, _investor, _factors, Money, Collection) = (income, investor, [.. factors], plan.Money, collection);
        _current = this;
    }

    /// <summary>None between two levels.</summary>
    public static RewardWorth? Current => _current;

    /// <summary>The currency of the level, in which money is paid.</summary>
    public LocalMoney Money { get; }

    /// <summary>Whether the player collects cards or cars.</summary>
    public CollectionChoice Collection { get; }

    /// <summary>Without boosts, which last only for a while.</summary>
    public SafeDouble IncomePerSecond => _income.GetIncomePerSecond() / _income.IncomeMultiplier.AsSafeDouble();

    public SafeDouble LeastMoney => _investor.MinReward;

    /// <summary>What an investor would pay. Quests of the level pay no more than it earns.</summary>
    public SafeDouble GetInvestment(RewardSource source) =>
        source.IsLevelQuest || source == RewardSource.QuestChapter ? _investor.QuestInvestorReward : _investor.RewardClamped;

    public float GetFactor(Reward reward) => _factors.Where(factor => !reward.HasFixedAmount || factor.HoldsForFixedAmounts)
        .Aggregate(1f, (all, factor) => all * factor.GetFactor(reward));

    public void Dispose()
    {
        if (_current == this)
            _current = null;
    }
}
