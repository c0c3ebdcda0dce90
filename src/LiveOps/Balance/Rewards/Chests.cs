using MessagePack;

namespace LiveOps;

/// <summary>Chests of one kind.</summary>
[MessagePackObject]
public sealed record ChestRewardItem : IRewardItem
{
    [Key(0)] public ChestType ChestType { get; init; }
    [Key(1)] public int Count { get; init; }

    [IgnoreMember] public ItemType Type => ItemType.Chest;

    /// <summary>The game's own id for it; null for a kind that it lacks.</summary>
    [IgnoreMember] public string? ExternalChestType => ChestMap.Data.GetValueOrDefault(ChestType);

    public override string ToString() => $"{Type}-{ChestType}: {Count}";
}

/// <summary>The chests, each feature with a range of its own.</summary>
public enum ChestType
{
    None,
    Common = 10, Rare, Epic, Legendary,
    Expedition = 20,
    Renovation = 30,
    Autopark = 40,
    TutorialL0C1 = 100, TutorialL0C2, TutorialLilly, TutorialL1GS, TutorialL1GSNew, TutorialL0C0New,
    SubChapter0 = 200, SubChapter1,
    Victor1 = 300, Victor2, Victor3, Victor4, Victor5,
    TankFree = 320, TankCommon, TankRare, TankEpic, TankQuestSmall, TankQuestBig, TankLegendary,
    BbqGold = 340, BbqSilver, BbqBronze,
    SpaceInvaderGold = 360, SpaceInvaderSilver, SpaceInvaderBronze,
    BurningFestGold = 380, BurningFestSilver, BurningFestBronze,
    VictorBackyardGold = 400, VictorBackyardSilver, VictorBackyardBronze,
    CarMadnessGold = 420, CarMadnessSilver, CarMadnessBronze,
    GoldRushGold = 440, GoldRushSilver, GoldRushBronze, GoldRushRare, GoldRushEpic,
    StarCityFree = 460, StarCityCommon, StarCityRare, StarCityEpic, StarCityQuestSmall, StarCityQuestBig,
    StarCityLegendary,
    SwampLouisianaFree = 480, SwampLouisianaCommon, SwampLouisianaRare, SwampLouisianaEpic,
    SwampLouisianaQuestSmall, SwampLouisianaQuestBig, SwampLouisianaLegendary,
    MafiaFree = 500, MafiaCommon, MafiaRare, MafiaEpic, MafiaQuestSmall, MafiaQuestBig, MafiaLegendary,
    GemExtractionFree = 600, GemExtractionCommon, GemExtractionRare, GemExtractionEpic,
    GemExtractionQuestSmall, GemExtractionQuestBig,
}

/// <summary>The chests and the game's ids for them. Some are spelled oddly; the game knows them so.</summary>
public static class ChestMap
{
    public static readonly IReadOnlyDictionary<ChestType, string?> Data = new OrderedDictionary<ChestType, string?>
    {
        [ChestType.None] = null,
        [ChestType.Common] = "common",
        [ChestType.Rare] = "rare",
        [ChestType.Epic] = "epic",
        [ChestType.Legendary] = "Legendary",
        [ChestType.Autopark] = "AutoparkChest",
        [ChestType.TutorialL0C1] = "tutorial_level_0_chapter_1",
        [ChestType.TutorialL0C2] = "tutorial_level_0_chapter_2",
        [ChestType.TutorialLilly] = "tutorial_lilly",
        [ChestType.TutorialL1GS] = "tutorial_level_1_gas_station",
        [ChestType.TutorialL1GSNew] = "tutorial_level_1_gas_station_new",
        [ChestType.TutorialL0C0New] = "tutorial_level_1_chapter_0_new",
        [ChestType.SubChapter0] = "sub_chapter_0",
        [ChestType.SubChapter1] = "sub_chapter_1",
        [ChestType.Expedition] = "expedition",
        [ChestType.Renovation] = "renovation",
        [ChestType.Victor1] = "victor_chest_1",
        [ChestType.Victor2] = "victor_chest_2",
        [ChestType.Victor3] = "victor_chest_3",
        [ChestType.Victor4] = "victor_chest_4",
        [ChestType.Victor5] = "victor_chest_5",
        [ChestType.TankFree] = "tanks_free",
        [ChestType.TankCommon] = "tanks_common",
        [ChestType.TankRare] = "tanks_rare",
        [ChestType.TankEpic] = "tanks_epic",
        [ChestType.TankQuestSmall] = "tanks_quest_small",
        [ChestType.TankQuestBig] = "tanks_quest_big",
        [ChestType.TankLegendary] = "tanks_legendary",
        [ChestType.BbqGold] = "liveOpsLeaderboard_bbq_gold",
        [ChestType.BbqSilver] = "liveOpsLeaderboard_bbq_silver",
        [ChestType.BbqBronze] = "liveOpsLeaderboard_bbq_bronze",
        [ChestType.SpaceInvaderGold] = "liveOpsLeaderboard_spaceInvaders_gold",
        [ChestType.SpaceInvaderSilver] = "liveOpsLeaderboard_spaceInvaders_silver",
        [ChestType.SpaceInvaderBronze] = "liveOpsLeaderboard_spaceInvaders_bronze",
        [ChestType.BurningFestGold] = "liveOpsLeaderboard_burning_fest_gold",
        [ChestType.BurningFestSilver] = "liveOpsLeaderboard_burning_fest_silver",
        [ChestType.BurningFestBronze] = "liveOpsLeaderboard_burning_fest_bronze",
        [ChestType.VictorBackyardGold] = "liveOpsLeaderboard_victors_backyard_gold",
        [ChestType.VictorBackyardSilver] = "liveOpsLeaderboard_victors_backyard_silver",
        [ChestType.VictorBackyardBronze] = "liveOpsLeaderboard_victors_backyard_bronze",
        [ChestType.CarMadnessGold] = "liveOpsLeaderboard_card_madness_gold",
        [ChestType.CarMadnessSilver] = "liveOpsLeaderboard_card_madness_silver",
        [ChestType.CarMadnessBronze] = "liveOpsLeaderboard_card_madness_bronze",
        [ChestType.GoldRushGold] = "liveOpsLeaderboard_gold_rush_gold",
        [ChestType.GoldRushSilver] = "liveOpsLeaderboard_gold_rush_silver",
        [ChestType.GoldRushBronze] = "liveOpsLeaderboard_gold_rush_bronze",
        [ChestType.GoldRushRare] = "gold_rush_rare",
        [ChestType.GoldRushEpic] = "gold_rush_epic",
        [ChestType.StarCityFree] = "star_city_free",
        [ChestType.StarCityCommon] = "star_city_common",
        [ChestType.StarCityRare] = "star_city_rare",
        [ChestType.StarCityEpic] = "star_city_epic",
        [ChestType.StarCityQuestSmall] = "star_city_quest_small",
        [ChestType.StarCityQuestBig] = "star_city_quest_big",
        [ChestType.StarCityLegendary] = "star_city_legendary",
        [ChestType.SwampLouisianaFree] = "swamp_louisiana_free",
        [ChestType.SwampLouisianaCommon] = "swamp_louisiana_common",
        [ChestType.SwampLouisianaRare] = "swamp_louisiana_rare",
        [ChestType.SwampLouisianaEpic] = "swamp_louisiana_epic",
        [ChestType.SwampLouisianaQuestSmall] = "swamp_louisiana_quest_small",
        [ChestType.SwampLouisianaQuestBig] = "swamp_louisiana_quest_big",
        [ChestType.SwampLouisianaLegendary] = "swamp_louisiana_legendary",
        [ChestType.MafiaFree] = "mafia_free",
        [ChestType.MafiaCommon] = "mafia_common",
        [ChestType.MafiaRare] = "mafia_rare",
        [ChestType.MafiaEpic] = "mafia_epic",
        [ChestType.MafiaQuestSmall] = "mafia_quest_small",
        [ChestType.MafiaQuestBig] = "mafia_quest_big",
        [ChestType.MafiaLegendary] = "mafia_legendary",
        [ChestType.GemExtractionFree] = "gem_extraction_free",
        [ChestType.GemExtractionCommon] = "gem_extraction_common",
        [ChestType.GemExtractionRare] = "gem_extraction_rare",
        [ChestType.GemExtractionEpic] = "gem_extraction_epic",
        [ChestType.GemExtractionQuestSmall] = "gem_extraction_quest_small",
        [ChestType.GemExtractionQuestBig] = "gem_extraction_quest_big",
    };
}
