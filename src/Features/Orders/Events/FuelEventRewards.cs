namespace Features;

/// <summary>Puts reagents and fuel chests among what live events pay, for those who have orders.</summary>
sealed class FuelEventRewards(OrdersActivator activator, FuelOrdersBalanceProvider balance) : IBattlePassTiersProvider, ILadderRewards
{
    static readonly Logger Log = Logger.For<FuelEventRewards>();

    public IReadOnlyList<LevelEventBattlePassTier> GetTiers(LevelEventType type, IReadOnlyList<LevelEventBattlePassTier> stock)
    {
        if (!activator.AreOrdersOpen || balance.Data.LevelEvent.Find(type) is not { } scale)
            return [];
        // A scale that leaves all needs to the event only adds to its pass, whose length is the event's own matter.
        if (scale.Tiers.TrueForAll(tier => tier.SoftRequired == 0))
            return [.. stock.Select((own, step) => step < scale.Tiers.Count ? Lay(scale.Tiers[step], own) : own)];
        if (scale.Tiers.Skip(stock.Count).All(tier => tier.SoftRequired > 0 && tier.Rewards.Count > 0 && !tier.Rewards.Exists(reward => reward.IsEmpty)))
            return [.. scale.Tiers.Select((tier, step) => Lay(tier, stock.ElementAtOrDefault(step)))];
        Log.Warning($"The pass of {type} has only {stock.Count} steps, and stays as it is");
        return [];
    }

    public IReadOnlyList<Reward> Change(IReadOnlyList<Reward> rewards, HybridEventType festival, int step)
    {
        if (!activator.AreOrdersOpen)
            return rewards;
        var changed = rewards.ToList();
        foreach (var entry in balance.Data.HybridEvents.Find(festival, step))
            if (entry.Slot < 0)
                changed.Add(entry.Reward.ToReward(RewardSource.EventReward));
            // What a server sells stays what the player pays for.
            else if (entry.Slot < rewards.Count && !rewards[entry.Slot].IsBought)
                changed[entry.Slot] = entry.Reward.ToReward(RewardSource.EventReward);
        return changed;
    }

    static LevelEventBattlePassTier Lay(FuelOrdersBattlePassTier tier, LevelEventBattlePassTier? own) => new(
        tier.SoftRequired > 0 ? tier.SoftRequired : own!.SoftRequired,
        tier.Rewards is [] ? own!.Rewards : [.. tier.Rewards.Select((reward, row) => reward.IsEmpty ? own!.Rewards[row] : reward.ToReward(RewardSource.LevelEventBattlePass))]);
}
