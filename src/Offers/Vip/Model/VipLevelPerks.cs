using static Game.BigBossPerkKind;

namespace Offers;

/// <summary>Lets the level feel the player's VIP tier. Whoever gives something else asks for its perk himself.</summary>
sealed class VipLevelPerks : IIncomeFactor, IInvestorBonus, IOfflineBonus, IRewardFactor, IDisposable
{
    readonly IPerks _perks;
    readonly LevelKeys _level;
    float _income, _investor, _offline;

    public VipLevelPerks(BigBossController perks, LevelKeys level)
    {
        (_perks, _level) = (perks, level);
        perks.Changed += Refresh;
        Refresh();
    }

    float IInvestorBonus.Factor => _investor;
    float IOfflineBonus.Duration => 1;
    float IOfflineBonus.Income => _offline;

    float IIncomeFactor.GetFactor(StationId station) => _income;

    /// <summary>Whole things stay whole: of chests the smaller number, of all else the larger.</summary>
    float IRewardFactor.GetFactor(Reward reward)
    {
        if (PerkFor(reward.Source) is not { } perk || _perks.Find(perk) is not { } factor)
            return 1;
        if (reward.Type == RewardType.Chest)
            return MathF.Floor(factor);
        return reward.Type == RewardType.Currency && reward.GetRawAmount().GetValue() is var amount and > 0 ? (float)(Math.Ceiling(amount * factor) / amount) : factor;
    }

    public void Dispose() => _perks.Changed -= Refresh;

    static BigBossPerkKind? PerkFor(RewardSource source) =>
        source == RewardSource.LevelUp || source == RewardSource.LevelCompletion ? LevelUpRewardMultiplier
        : source == RewardSource.DailyChallengeMilestone ? ChallengeEventMultiplier : null;

    void Refresh()
    {
        _income = _perks.Find(_level.IsCore ? IncomeMultiplier : LevelEventIncomeMultiplier) ?? 1;
        _investor = _perks.Find(_level.IsCore ? InvestorMultiplier : LevelEventSoftInvestorMultiplier) ?? 1;
        _offline = _perks.Find(OfflineRewardMultiplier) ?? 1;
    }
}
