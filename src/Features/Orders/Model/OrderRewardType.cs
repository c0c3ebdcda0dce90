namespace Features;

/// <summary>What an order can pay. Balance documents hold the names.</summary>
public enum OrderRewardType
{
    prestige_token,
    money_secs,
    gems,
    octane,
    cactus,
    wd,
    titan,
    zone_51_part,
    crowbar,
    core_chest_common,
    core_chest_rare,
    core_chest_epic,
    fuel_chest_common,
    fuel_chest_rare,
    fuel_chest_epic,
    bourbon,
    hammer,
    workshop_card_common,
    workshop_card_rare,
    booster_x2_10,
    booster_x2_20,
    booster_x3_20,
    random_manager_common,
    random_manager_rare,
    random_manager_epic,
    workshop_card_epic,
    leaderboard_token,
}

public static class OrderRewardTypes
{
    /// <summary>How rare the reward is, for sorting: money first, the best chests and cards last.</summary>
    public static int GetRank(this OrderRewardType type) => type switch
    {
        OrderRewardType.prestige_token or OrderRewardType.money_secs or OrderRewardType.gems => 0,
        OrderRewardType.core_chest_common or OrderRewardType.fuel_chest_common or OrderRewardType.workshop_card_common or OrderRewardType.random_manager_common => 2,
        OrderRewardType.core_chest_rare or OrderRewardType.fuel_chest_rare or OrderRewardType.workshop_card_rare or OrderRewardType.random_manager_rare => 3,
        OrderRewardType.core_chest_epic or OrderRewardType.fuel_chest_epic or OrderRewardType.workshop_card_epic or OrderRewardType.random_manager_epic => 4,
        _ => 1,
    };
}
