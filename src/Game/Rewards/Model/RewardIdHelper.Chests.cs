using static Game.LootBoxType;
using static Game.RewardId;

namespace Game;

public static partial class RewardIdHelper
{
    public static readonly RewardIds<LootBoxType> Chests = new(
    [
        (none, RewardId.None), (common, ChestCommon), (rare, ChestRare), (tutorial_level_0_chapter_1, ChestTutorialL0C1),
        (tutorial_level_0_chapter_2, ChestTutorialL0C2), (tutorial_lilly, ChestTutorialLilly), (tutorial_level_1_gas_station, ChestTutorialL1GS),
        (expedition, ChestExpedition), (epic, ChestEpic), (victor_chest_1, ChestVictor1), (victor_chest_2, ChestVictor2),
        (victor_chest_3, ChestVictor3), (victor_chest_4, ChestVictor4), (victor_chest_5, ChestVictor5), (Legendary, ChestLegendary),
        (renovation, ChestRenovation), (sub_chapter_0, ChestSubChapter0), (sub_chapter_1, ChestSubChapter1),
        (tutorial_level_1_gas_station_new, ChestTutorialL1GSNew), (tutorial_level_1_chapter_0_new, ChestTutorialL0C0New),
        (tanks_free, ChestTankFree), (tanks_common, ChestTankCommon), (tanks_rare, ChestTankRare), (tanks_epic, ChestTankEpic),
        (tanks_quest_small, ChestTankQuestSmall), (tanks_quest_big, ChestTankQuestBig), (tutorial_level_0_carwash, ChestTutorialL0CarWash),
        (tutorial_level_0_toilet, ChestTutorialL0Toilet), (tutorial_level_0_stage_chest, ChestTutorialL0StageChest),
        (gold_rush_rare, ChestGoldRushRare), (gold_rush_epic, ChestGoldRushEpic), (star_city_free, ChestStarCityFree),
        (star_city_common, ChestStarCityCommon), (star_city_rare, ChestStarCityRare), (star_city_epic, ChestStarCityEpic),
        (star_city_quest_small, ChestStarCityQuestSmall), (star_city_quest_big, ChestStarCityQuestBig),
        (liveOpsLeaderboard_general_leaderboard_bronze, ChestGeneralLeaderboardBronze),
        (liveOpsLeaderboard_general_leaderboard_silver, ChestGeneralLeaderboardSilver),
        (liveOpsLeaderboard_general_leaderboard_gold, ChestGeneralLeaderboardGold), (swamp_louisiana_free, ChestSwampLouisianaFree),
        (swamp_louisiana_common, ChestSwampLouisianaCommon), (swamp_louisiana_rare, ChestSwampLouisianaRare),
        (swamp_louisiana_epic, ChestSwampLouisianaEpic), (swamp_louisiana_quest_small, ChestSwampLouisianaQuestSmall),
        (swamp_louisiana_quest_big, ChestSwampLouisianaQuestBig), (mafia_quest_small, ChestMafiaQuestSmall), (mafia_quest_big, ChestMafiaQuestBig),
        (mafia_free, ChestMafiaFree), (mafia_common, ChestMafiaCommon), (mafia_rare, ChestMafiaRare), (mafia_epic, ChestMafiaEpic),
        (gem_extraction_quest_small, ChestGemExtractionQuestSmall), (gem_extraction_quest_big, ChestGemExtractionQuestBig),
        (gem_extraction_free, ChestGemExtractionFree), (gem_extraction_common, ChestGemExtractionCommon),
        (gem_extraction_rare, ChestGemExtractionRare), (gem_extraction_epic, ChestGemExtractionEpic), (fuel_chest_common, ChestFuelCommon),
        (first_free_chest, ChestFirstFree), (fuel_chest_rare, ChestFuelRare), (fuel_chest_epic, ChestFuelEpic), (road_common, ChestRoadCommon),
        (road_rare, ChestRoadRare), (road_epic, ChestRoadEpic), (road_grand, ChestRoadGrand), (tanks_legendary, ChestTankLegendary),
        (star_city_legendary, ChestStarCityLegendary), (swamp_louisiana_legendary, ChestSwampLouisianaLegendary),
        (mafia_legendary, ChestMafiaLegendary),
    ]);
}
