using static Game.LootBoxType;

namespace Game;

/// <summary>What the number of a chest says about it.</summary>
public static class LootBoxTypeExt
{
    const int LegendaryFamily = 900;

    /// <summary>None for all but the legendary chests of events.</summary>
    public static LevelEventType GetLegendaryChestEventType(this LootBoxType type) =>
        type is >= tanks_legendary and <= mafia_legendary ? (LevelEventType)((int)type - LegendaryFamily) : LevelEventType.None;

    /// <summary>None for an event without one.</summary>
    public static LootBoxType GetLegendaryChestType(this LevelEventType type) =>
        type is >= LevelEventType.Tanks and <= LevelEventType.EmpireOfCrime ? (LootBoxType)((int)type + LegendaryFamily) : none;

    /// <summary>The colours of its glow and its ribbon.</summary>
    public static RarityLook GetChestRarity(this LootBoxType type) => type switch
    {
        rare or expedition or victor_chest_2 or victor_chest_3 or gold_rush_rare or liveOpsLeaderboard_general_leaderboard_silver
            or fuel_chest_rare or road_rare or sub_chapter_1 or renovation
            or tutorial_level_0_stage_chest or tutorial_level_1_chapter_0_new or tutorial_lilly => RarityLook.Rare,
        epic or victor_chest_4 or gold_rush_epic or fuel_chest_epic or road_epic => RarityLook.Epic,
        Legendary or victor_chest_5 or liveOpsLeaderboard_general_leaderboard_gold or road_grand or >= tanks_legendary => RarityLook.Legendary,
        _ => RarityLook.Common,
    };

    public static Reward AsReward(this LootBoxType type, RewardSource source, int amount = 1) =>
        new(RewardIdHelper.Chests[type], RewardType.Chest, amount, source);

    public static string GetAnalyticsName(this LootBoxType type) => $"{type}".Replace("fuel_chest_", "fuel_");
}
