using R3;
using static Game.BigBossPerkKind;

namespace Offers;

/// <summary>Applies the perks of the player's VIP tier to the running level. Features with perks of their own ask for those themselves.</summary>
sealed class VipLevelPerks : IIncomeFactor, IInvestorBonus, IOfflineBonus, IRewardFactor, IScaleRewardPerk
{
    readonly IPerks _perks;
    readonly LevelKeys _level;
    readonly MRemoteConfig _remote;
    float _income, _generosity, _investor;

    public VipLevelPerks(BigBossController perks, LevelKeys level, MRemoteConfig remote, Linker lifetime)
    {
        (_perks, _level, _remote) = (perks, level, remote);
        lifetime.Own(perks.Changed.Prepend(default(Unit)).Subscribe(_ => Refresh()));
    }

    float IInvestorBonus.Factor => _investor;
    float IInvestorBonus.TokenFactor => _perks.Find(LevelEventEvolveInvestorMultiplier) ?? 1;
    float? IInvestorBonus.AppearDelay => _perks.Find(InvestorDelay);
    float IOfflineBonus.Duration => 1;
    float IOfflineBonus.Income => _generosity;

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

    int IScaleRewardPerk.GetAttempts(RewardId currency) => (int)MathF.Round(currency switch
    {
        RewardId.CurrencyGem => _perks.Find(WorkshopGemsFreeAttempts),
        RewardId.CurrencyHammer => _perks.Find(WorkshopHammersFreeAttempts),
        RewardId.CurrencyBourbon => _perks.Find(BourbonFreeAttempts),
        _ => null,
    } ?? 0);

    static BigBossPerkKind? PerkFor(RewardSource source) =>
        source == RewardSource.LevelUp || source == RewardSource.LevelCompletion ? QuestRewardMultiplier
        : source == RewardSource.DailyChallengeMilestone ? ChallengeEventMultiplier : null;

    void Refresh()
    {
        _income = _perks.Find(RoadMultiplier) ?? 1;
        _generosity = _perks.Find(GenerosityMultiplier) ?? 1;
        // Only his plain formula knows VIPs.
        _investor = _remote.GetBooleanValue(RemoteConfigNames.UseInvestorV4) ? _generosity
            : Math.Max(_generosity, _perks.Find(_level.IsCore ? InvestorMultiplier : LevelEventSoftInvestorMultiplier) ?? 1);
    }
}
