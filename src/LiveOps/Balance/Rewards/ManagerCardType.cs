namespace LiveOps;

/// <summary>The manager cards.</summary>
public enum ManagerCardType
{
    None,
    CommonVehicular = 10, RareVehicular, EpicVehicular, CommonVehicular2, RareVehicular2, EpicVehicular2,
    CommonHospitality = 20, RareHospitality, EpicHospitality, CommonHospitality2, RareHospitality2,
    EpicHospitality2,
    CommonGrayzone = 30, RareGrayzone, EpicGrayzone, CommonGrayzone2, RareGrayzone2, EpicGrayzone2,
    CommonEntertainment = 40, RareEntertainment, EpicEntertainment, CommonEntertainment2,
    RareEntertainment2, EpicEntertainment2,
    CommonRefuel = 50, RareRefuel, EpicRefuel, CommonRefuel2, RareRefuel2, EpicRefuel2,
    Legendary1 = 63,
    Tank1 = 101, Tank2, Tank3, Tank4, Tank5, Tank6,
    TankP = 110, TankS,
    Star1 = 121, Star2, Star3, Star4, Star5, Star6,
    StarP = 130, StarS,
    Swamp1 = 141, Swamp2, Swamp3, Swamp4, Swamp5, Swamp6,
    SwampP = 150, SwampS,
    Mafia1 = 161, Mafia2, Mafia3, Mafia4, Mafia5, Mafia6,
    MafiaP = 170, MafiaS,
    GemExtraction1 = 181, GemExtraction2, GemExtraction3,
    GemExtractionP = 190, GemExtractionS,
}
