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

/// <param name="RecipeShowcase">Players who lack a rare recipe are told in the cellar that this event has pieces.</param>
public sealed record FuelOrdersBattlePassScale(LevelEventType EventType, bool RecipeShowcase, List<FuelOrdersBattlePassTier> Tiers)
{
    public IEnumerable<RewardData> Rewards => Tiers.SelectMany(tier => tier.Rewards).Where(reward => !reward.IsEmpty);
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
        (Enabled ? Events.Find(entry => entry.EventType == type)?.Rewards : null)?.Where(entry => entry.Step == step) ?? [];

    public void Check(BalanceReport report)
    {
        foreach (var entry in Events)
            report.CheckRewards(entry.Rewards.Select(reward => reward.Reward), $"the '{entry.EventType}' ladder");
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
