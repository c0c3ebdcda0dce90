namespace Features;

/// <summary>Puts reagents and fuel chests among what live events pay, for those who collect recipes.</summary>
sealed class FuelEventRewards(OrdersActivator activator, FuelOrdersBalanceProvider balance) : IBattlePassTiersProvider, ILadderRewards
{
    static readonly Logger Log = Logger.For<FuelEventRewards>();

    public IReadOnlyList<LevelEventBattlePassTier> GetTiers(LevelEventType type, IReadOnlyList<LevelEventBattlePassTier> stock)
    {
        if (!activator.AreRecipesOpen || balance.Data.LevelEvent.Find(type) is not { } scale)
            return [];
        if (scale.Tiers.Skip(stock.Count).All(tier => tier.SoftRequired > 0 && tier.Rewards.Count > 0 && !tier.Rewards.Exists(LeftRewards.IsLeft)))
            return [.. scale.Tiers.Select((tier, step) => Lay(tier, stock.ElementAtOrDefault(step)))];
        Log.Warning($"The pass of {type} has only {stock.Count} steps, and stays as it is");
        return [];
    }

    public Reward? GetReward(HybridEventType festival, int step) =>
        activator.AreRecipesOpen ? balance.Data.HybridEvents.Find(festival, step)?.ToReward(RewardSource.EventReward) : null;

    static LevelEventBattlePassTier Lay(FuelOrdersBattlePassTier tier, LevelEventBattlePassTier? own) => new(
        tier.SoftRequired > 0 ? tier.SoftRequired : own!.SoftRequired,
        tier.Rewards is [] ? own!.Rewards : [.. tier.Rewards.Select((reward, row) => reward.IsLeft() ? own!.Rewards[row] : reward.ToReward(RewardSource.LevelEventBattlePass))]);
}
