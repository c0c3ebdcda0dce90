namespace Features;

/// <summary>Passes of events with a level of their own that hold reagents and fuel chests.</summary>
public sealed class FuelOrdersLevelEventSection
{
    public List<FuelOrdersBattlePassScale> Scales { get; private set; } = [];

    public FuelOrdersBattlePassScale? Find(LevelEventType type) => Scales.Find(scale => scale.EventType == type);

    public void Check(BalanceReport report)
    {
        foreach (var scale in Scales)
        {
            report.Require(scale.Tiers.TrueForAll(tier => tier.SoftRequired >= 0 && tier.Rewards.Count is 0 or 2),
                $"LevelEvent: each tier of '{scale.EventType}' must have two rewards, the free one first and the paid one second, or leave both as they are.");
            var needs = scale.Tiers.Select(tier => tier.SoftRequired).Where(need => need > 0).ToArray();
            report.Require(needs.Zip(needs.Skip(1)).All(pair => pair.First < pair.Second), $"LevelEvent: the tiers of '{scale.EventType}' don't rise.");
            report.CheckRewards(scale.Rewards, $"the '{scale.EventType}' pass");
        }
    }
}

/// <param name="RecipeShowcase">Players who lack a rare recipe are told in the cellar that this event has pieces, if it has any.</param>
public sealed record FuelOrdersBattlePassScale(LevelEventType EventType, bool RecipeShowcase, List<FuelOrdersBattlePassTier> Tiers)
{
    public IEnumerable<RewardData> Rewards => Tiers.SelectMany(tier => tier.Rewards).Where(reward => !reward.IsEmpty);

    public bool ShowsRecipes => RecipeShowcase && Rewards.ToRewards(OrderRewards.Source).Any(reward => reward.ID is
        RewardId.ChestFuelCommon or RewardId.ChestFuelRare or RewardId.ChestFuelEpic);
}

/// <summary>A step of a pass. What is missing here stays as the event has it, and so does a reward that is "{}".</summary>
public sealed record FuelOrdersBattlePassTier
{
    /// <summary>0: as much as the event asks for.</summary>
    public double SoftRequired { get; init; }
    public List<RewardData> Rewards { get; init; } = [];
}

/// <summary>Steps on the ladders of festivals that bring reagents and fuel chests.</summary>
public sealed class FuelOrdersHybridEventsSection
{
    public bool Enabled { get; private set; } = true;
    public List<FuelOrdersHybridEventOverride> Events { get; private set; } = [];

    public IEnumerable<FuelOrdersHybridStepReward> Find(HybridEventType type, int step) =>
        (Enabled ? Events.Find(entry => entry.EventType == type)?.Rewards : null)?.Where(entry => entry.Step == step && entry.Reward.Problem is null) ?? [];

    /// <summary>A reward that nobody can give is left out alone: the festival's own stays in its place.</summary>
    public void Check(BalanceReport report)
    {
        foreach (var entry in Events)
            foreach (var reward in entry.Rewards)
                if (reward.Reward.Problem is { } problem)
                    report.AddWarning($"HybridEvents: the reward for step {reward.Step} of the '{entry.EventType}' ladder {problem}");
    }
}

public sealed record FuelOrdersHybridEventOverride(HybridEventType EventType, List<FuelOrdersHybridStepReward> Rewards);

/// <param name="Step">Counted from 1.</param>
/// <param name="Slot">Which of the step's rewards it replaces, from 0. Below 0, it comes with them.</param>
public sealed record FuelOrdersHybridStepReward(int Step, int Slot, RewardData Reward);

/// <summary>What can only be had in events.</summary>
public sealed class FuelOrdersAccessSection
{
    public List<OrderItemType> EventOnlyItems { get; private set; } = [];
}
