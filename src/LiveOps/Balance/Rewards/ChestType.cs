namespace LiveOps;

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
