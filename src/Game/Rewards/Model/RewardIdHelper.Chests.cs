using static Game.LootBoxType;
using static Game.RewardId;

namespace Game;

public static partial class RewardIdHelper
{
    public static readonly RewardIds<LootBoxType> Chests = new(Enum.GetValues<LootBoxType>().Select(type => (type, OfChest(type))));

    /// <summary>The reward is called like the chest: that of "road_common" is ChestRoadCommon. These are older than the rule.</summary>
    static RewardId OfChest(LootBoxType type) => type switch
    {
        none => RewardId.None,
        tutorial_level_0_chapter_1 => ChestTutorialL0C1,
        tutorial_level_0_chapter_2 => ChestTutorialL0C2,
        tutorial_level_1_gas_station => ChestTutorialL1GS,
        victor_chest_1 => ChestVictor1,
        victor_chest_2 => ChestVictor2,
        victor_chest_3 => ChestVictor3,
        victor_chest_4 => ChestVictor4,
        victor_chest_5 => ChestVictor5,
        tutorial_level_1_gas_station_new => ChestTutorialL1GSNew,
        tutorial_level_1_chapter_0_new => ChestTutorialL0C0New,
        tanks_free => ChestTankFree,
        tanks_common => ChestTankCommon,
        tanks_rare => ChestTankRare,
        tanks_epic => ChestTankEpic,
        tanks_quest_small => ChestTankQuestSmall,
        tanks_quest_big => ChestTankQuestBig,
        tutorial_level_0_carwash => ChestTutorialL0CarWash,
        tutorial_level_0_toilet => ChestTutorialL0Toilet,
        tutorial_level_0_stage_chest => ChestTutorialL0StageChest,
        liveOpsLeaderboard_general_leaderboard_bronze => ChestGeneralLeaderboardBronze,
        liveOpsLeaderboard_general_leaderboard_silver => ChestGeneralLeaderboardSilver,
        liveOpsLeaderboard_general_leaderboard_gold => ChestGeneralLeaderboardGold,
        fuel_chest_common => ChestFuelCommon,
        first_free_chest => ChestFirstFree,
        fuel_chest_rare => ChestFuelRare,
        fuel_chest_epic => ChestFuelEpic,
        tanks_legendary => ChestTankLegendary,
        _ => Enum.Parse<RewardId>($"Chest{type}".Replace("_", ""), ignoreCase: true),
    };
}
