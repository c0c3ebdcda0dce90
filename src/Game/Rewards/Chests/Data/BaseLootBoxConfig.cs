using static Game.ChestLook;
using static Game.LootBoxType;

namespace Game;

/// <summary>Every chest that there is: those of the campaign, and those that plug-ins add.</summary>
public static class BaseLootBoxConfig
{
    public static IReadOnlyDictionary<LootBoxType, LootBoxData> LootBoxData { get; } =
        Campaign().Concat(Lessons()).Concat(Listed())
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

    static ListedLootBoxData[] Listed() =>
    [
        new(liveOpsLeaderboard_general_leaderboard_bronze, "chest_bronze", Third),
        new(liveOpsLeaderboard_general_leaderboard_silver, "chest_silver", Second),
        new(liveOpsLeaderboard_general_leaderboard_gold, "chest_gold", First),
        new(fuel_chest_common, "chest_fuel_common", Fuel),
        new(fuel_chest_rare, "chest_fuel_rare", BlueFuel),
        new(fuel_chest_epic, "chest_fuel_epic", VioletFuel),
    ];

    static int PiggyGems(Sprite color) =>
        color == Wooden.Icon || color == Third.Icon ? 10 : color == Blue.Icon || color == Second.Icon ? 25 : color == Violet.Icon ? 50 : 100;
}
