namespace Features;

/// <summary>What fuels are brewed from. Saves hold the numbers, balance documents the names.</summary>
public enum OrderItemType
{
    reagent_octane = 2,
    reagent_cactus = 3,
    reagent_wd = 4,
    reagent_titan = 7,
    reagent_zone51 = 8,
}

/// <summary>Finds the reward and the event log's name for each reagent.</summary>
public static class Reagents
{
    /// <summary>From the most ordinary to the rarest, as they stand on the shelf.</summary>
    public static IReadOnlyList<OrderItemType> All { get; } = Enum.GetValues<OrderItemType>();

    public static readonly RewardIds<OrderItemType> Rewards = new(
    [
        (OrderItemType.reagent_octane, RewardId.OrderReagentOctane), (OrderItemType.reagent_cactus, RewardId.OrderReagentCactus),
        (OrderItemType.reagent_wd, RewardId.OrderReagentWd), (OrderItemType.reagent_titan, RewardId.OrderReagentTitan),
        (OrderItemType.reagent_zone51, RewardId.OrderReagentZone51),
    ]);

    public static Reward AsReward(this OrderItemType item, int amount, RewardSource source) => new(Rewards[item], RewardType.Order, amount, source);

    public static string GetAnalyticsName(this OrderItemType item) => item switch
    {
        OrderItemType.reagent_octane => "octane_stabilizer",
        OrderItemType.reagent_cactus => "cactus_distillate",
        OrderItemType.reagent_wd => "fermented_grease",
        OrderItemType.reagent_titan => "titanium_extract",
        _ => "zone51_shard",
    };
}
