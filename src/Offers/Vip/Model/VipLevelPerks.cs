using static Game.BigBossPerkKind;

namespace Offers;

/// <summary>Applies the perks of the player's VIP tier to the running level. Features with perks of their own ask for those themselves.</summary>
sealed class VipLevelPerks : IIncomeFactor, IInvestorBonus, IOfflineBonus, IRewardFactor, IScaleRewardPerk, IDisposable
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
    float IInvestorBonus.TokenFactor => _perks.Find(LevelEventEvolveInvestorMultiplier) ?? 1;
    float? IInvestorBonus.AppearDelay => _perks.Find(InvestorDelay);
    float IOfflineBonus.Duration => 1;
    float IOfflineBonus.Income => _offline;

    float IIncomeFactor.GetFactor(StationId station) => _income;

    /// <summary>Currencies are rounded up, and all other things down. Three chests stay three until the factor makes two of each.</summary>
    float IRewardFactor.GetFactor(Reward reward)
    {
        if (PerkFor(reward.Source) is not { } perk || _perks.Find(perk) is not { } factor)
            return 1;
        if (reward.Type == RewardType.Chest)
            return MathF.Floor(factor);
        return reward.Type == RewardType.Currency && reward.GetRawAmount().GetValue() is var amount and > 0 ? (float)(Math.Ceiling(amount * factor) / amount) : factor;
    }

    float IScaleRewardPerk.GetMultiplier(RewardId currency) => currency switch
    {
        RewardId.CurrencyGem => _perks.Find(WorkshopGemsMultiplier),
        RewardId.CurrencyHammer => _perks.Find(WorkshopHammersMultiplier),
        RewardId.CurrencyBourbon => _perks.Find(BourbonMultiplier),
        _ => null,
    } ?? 1;

    int IScaleRewardPerk.GetExtraAttempts(RewardId currency) => (int)(currency switch
    {
        RewardId.CurrencyGem => _perks.Find(WorkshopGemsFreeAttempts),
        RewardId.CurrencyHammer => _perks.Find(WorkshopHammersFreeAttempts),
        RewardId.CurrencyBourbon => _perks.Find(BourbonFreeAttempts),
        _ => null,
    } ?? 0);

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
