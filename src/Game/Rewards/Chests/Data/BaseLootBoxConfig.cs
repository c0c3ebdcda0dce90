using Engine;
using static Game.ChestLook;
using static Game.LootBoxType;

namespace Game;

/// <summary>Every chest that there is.</summary>
public static class BaseLootBoxConfig
{
    public static IReadOnlyDictionary<LootBoxType, LootBoxData> LootBoxData { get; } =
        Campaign().Concat(Lessons()).Concat(Events()).Concat(Listed())
            .ToDictionary(chest => chest.LootBoxType).WithPlugIns().Values
            .ToDictionary(chest => chest.LootBoxType, chest => chest with { PiggyGemReward = PiggyGems(chest.Look.Icon) });

    public static LootBoxData GetBoxData(this LootBoxType type) => LootBoxData[type];

    /// <summary>None when the reward is no chest.</summary>
    public static LootBoxData? Find(Reward reward) =>
        reward.Type == RewardType.Chest && RewardIdHelper.Chests.Contains(reward.ID)
            ? LootBoxData.GetValueOrDefault(RewardIdHelper.Chests.KeyOf(reward.ID))
            : null;

    public static LootBoxData? Find(string? id) => LootBoxData.Values.FirstOrDefault(chest => chest.ID.Equals(id, StringComparison.OrdinalIgnoreCase));

    static ManagerLootBoxData[] Campaign() =>
    [
        new(common, "chest_common", Wooden),
        new(rare, "chest_rare", Blue),
        new(epic, "chest_epic", Violet),
        new(Legendary, "chest_legendary", Red),
        new(first_free_chest, "chest_welcome", Wooden),
        new(renovation, "chest_renovation", Blue),
        new(sub_chapter_0, "chest_chapter_small", Wooden),
        new(sub_chapter_1, "chest_chapter_big", Blue),
        new(expedition, "chest_expedition", Blue),
        new(gold_rush_rare, "chest_gold_rush", Blue),
        new(gold_rush_epic, "chest_gold_rush_big", Violet),
    ];

    static IEnumerable<LootBoxData> Lessons()
    {
        string alex = ManagersConfig.AlexCardID, winston = ManagersConfig.WinstonCardID, joe = ManagersConfig.JoeCardID, lily = ManagersConfig.LilyCardID;
        return
        [
            Lesson(tutorial_level_0_carwash, 10, (winston, 1)) with { Name = "chest_car_wash", Look = Soapy },
            Lesson(tutorial_level_0_toilet, 10, (joe, 1)) with { Name = "chest_rest_room", Look = SpareRoll },
            Lesson(tutorial_level_0_stage_chest, 60, (winston, 1), (alex, 2)) with { Look = Blue },
            Lesson(tutorial_level_0_chapter_1, null, (winston, 2)),
            Lesson(tutorial_level_0_chapter_2, null, (joe, 2)),
            Lesson(tutorial_level_1_gas_station, 60, (alex, 2)),
            Lesson(tutorial_level_1_gas_station_new, 60, (alex, 2)),
            Lesson(tutorial_level_1_chapter_0_new, null, (winston, 2), (joe, 2)) with { Look = Blue },
            Lesson(tutorial_lilly, 30, (lily, 1)) with { Name = "chest_lily", Look = Blue },
        ];

        static DefiniteManagersLootBoxData Lesson(LootBoxType type, int? bourbon, params (string, int)[] cards) =>
            new(type, "chest_starter", Wooden, bourbon, cards);
    }

    static IEnumerable<LootBoxData> Events() =>
    [
        .. Event("tanks", RewardContext.LevelEventTanks),
        .. Event("star_city", RewardContext.LevelEventStarCity),
        .. Event("swamp_louisiana", RewardContext.LevelEventSwampLouisiana),
        .. Event("mafia", RewardContext.LevelEventMafia),
        .. Event("gem_extraction", RewardContext.LevelEventGemExtraction),
        new EventLegendaryLootBoxData(tanks_legendary, "chest_tanks_legendary", "manager_legendary_1"),
        new EventLegendaryLootBoxData(star_city_legendary, "chest_star_city_legendary", "manager_legendary_2"),
        new EventLegendaryLootBoxData(swamp_louisiana_legendary, "chest_swamp_louisiana_legendary", "manager_legendary_3"),
        new EventLegendaryLootBoxData(mafia_legendary, "chest_mafia_legendary", "manager_legendary_4"),
    ];

    /// <summary>Every event has the same six.</summary>
    static IEnumerable<LootBoxData> Event(string theme, RewardContext context) =>
        from size in new (string Id, string Name, ChestLook Look)[]
        {
            ("free", "chest_free", Wooden), ("common", "chest_common", Wooden), ("rare", "chest_rare", Blue), ("epic", "chest_epic", Violet),
            ("quest_small", "chest_chapter_small", Wooden), ("quest_big", "chest_chapter_big", Blue),
        }
        select new ManagerLootBoxData(Enum.Parse<LootBoxType>($"{theme}_{size.Id}"), size.Name, size.Look) { RewardContext = context };

    static ListedLootBoxData[] Listed() =>
    [
        new(victor_chest_1, "chest_victor_1", Wooden),
        new(victor_chest_2, "chest_victor_2", Blue),
        new(victor_chest_3, "chest_victor_3", Violet),
        new(victor_chest_4, "chest_victor_4", Red),
        new(victor_chest_5, "chest_victor_5", First),
        new(liveOpsLeaderboard_general_leaderboard_bronze, "chest_bronze", Third),
        new(liveOpsLeaderboard_general_leaderboard_silver, "chest_silver", Second),
        new(liveOpsLeaderboard_general_leaderboard_gold, "chest_gold", First),
        new(fuel_chest_common, "chest_fuel_common", Fuel),
        new(fuel_chest_rare, "chest_fuel_rare", BlueFuel),
        new(fuel_chest_epic, "chest_fuel_epic", VioletFuel),
        new(road_common, "chest_road_common", Wooden),
        new(road_rare, "chest_road_rare", Blue),
        new(road_epic, "chest_road_epic", Violet),
        new(road_grand, "chest_road_grand", Red),
    ];

    static int PiggyGems(Sprite color) =>
        color == Wooden.Icon || color == Third.Icon ? 10 : color == Blue.Icon || color == Second.Icon ? 25 : color == Violet.Icon ? 50 : 100;
}
