using MessagePack;

namespace LiveOps;

/// <summary>Copies of one manager card.</summary>
[MessagePackObject]
public sealed record ManagerCardRewardItem : IRewardItem
{
    [Key(0)] public ManagerCardType CardType { get; init; }
    [Key(1)] public int Count { get; init; }

    [IgnoreMember] public ItemType Type => ItemType.ManagerCard;

    /// <summary>The game's own id for it; null for a kind that it lacks.</summary>
    [IgnoreMember] public string? ExternalCardType => ManagerCardMap.Data.GetValueOrDefault(CardType);

    public override string ToString() => $"{Type}-{CardType}: {Count}";
}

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

/// <summary>The manager cards and the game's ids for them.</summary>
public static class ManagerCardMap
{
    public static readonly IReadOnlyDictionary<ManagerCardType, string?> Data = new OrderedDictionary<ManagerCardType, string?>
    {
        [ManagerCardType.None] = null,
        [ManagerCardType.CommonVehicular] = "manager_common_vehicular",
        [ManagerCardType.RareVehicular] = "manager_rare_vehicular",
        [ManagerCardType.EpicVehicular] = "manager_epic_vehicular",
        [ManagerCardType.CommonVehicular2] = "manager_common_vehicular_2",
        [ManagerCardType.RareVehicular2] = "manager_rare_vehicular_2",
        [ManagerCardType.EpicVehicular2] = "manager_epic_vehicular_2",
        [ManagerCardType.CommonHospitality] = "manager_common_hospitality",
        [ManagerCardType.RareHospitality] = "manager_rare_hospitality",
        [ManagerCardType.EpicHospitality] = "manager_epic_hospitality",
        [ManagerCardType.CommonHospitality2] = "manager_common_hospitality_2",
        [ManagerCardType.RareHospitality2] = "manager_rare_hospitality_2",
        [ManagerCardType.EpicHospitality2] = "manager_epic_hospitality_2",
        [ManagerCardType.CommonGrayzone] = "manager_common_grayzone",
        [ManagerCardType.RareGrayzone] = "manager_rare_grayzone",
        [ManagerCardType.EpicGrayzone] = "manager_epic_grayzone",
        [ManagerCardType.CommonGrayzone2] = "manager_common_grayzone_2",
        [ManagerCardType.RareGrayzone2] = "manager_rare_grayzone_2",
        [ManagerCardType.EpicGrayzone2] = "manager_epic_grayzone_2",
        [ManagerCardType.CommonRefuel] = "manager_common_refuel",
        [ManagerCardType.RareRefuel] = "manager_rare_refuel",
        [ManagerCardType.EpicRefuel] = "manager_epic_refuel",
        [ManagerCardType.CommonRefuel2] = "manager_common_refuel_2",
        [ManagerCardType.RareRefuel2] = "manager_rare_refuel_2",
        [ManagerCardType.EpicRefuel2] = "manager_epic_refuel_2",
        [ManagerCardType.CommonEntertainment] = "manager_common_entertainment",
        [ManagerCardType.RareEntertainment] = "manager_rare_entertainment",
        [ManagerCardType.EpicEntertainment] = "manager_epic_entertainment",
        [ManagerCardType.CommonEntertainment2] = "manager_common_entertainment_2",
        [ManagerCardType.RareEntertainment2] = "manager_rare_entertainment_2",
        [ManagerCardType.EpicEntertainment2] = "manager_epic_entertainment_2",
        [ManagerCardType.Legendary1] = "manager_legendary_1",
        [ManagerCardType.Tank1] = "m_tanks_1",
        [ManagerCardType.Tank2] = "m_tanks_2",
        [ManagerCardType.Tank3] = "m_tanks_3",
        [ManagerCardType.Tank4] = "m_tanks_4",
        [ManagerCardType.Tank5] = "m_tanks_5",
        [ManagerCardType.Tank6] = "m_tanks_6",
        [ManagerCardType.TankP] = "m_tanks_p",
        [ManagerCardType.TankS] = "m_tanks_s",
        [ManagerCardType.Star1] = "m_star_1",
        [ManagerCardType.Star2] = "m_star_2",
        [ManagerCardType.Star3] = "m_star_3",
        [ManagerCardType.Star4] = "m_star_4",
        [ManagerCardType.Star5] = "m_star_5",
        [ManagerCardType.Star6] = "m_star_6",
        [ManagerCardType.StarP] = "m_star_p",
        [ManagerCardType.StarS] = "m_star_s",
        [ManagerCardType.Swamp1] = "m_swamp_1",
        [ManagerCardType.Swamp2] = "m_swamp_2",
        [ManagerCardType.Swamp3] = "m_swamp_3",
        [ManagerCardType.Swamp4] = "m_swamp_4",
        [ManagerCardType.Swamp5] = "m_swamp_5",
        [ManagerCardType.Swamp6] = "m_swamp_6",
        [ManagerCardType.SwampP] = "m_swamp_p",
        [ManagerCardType.SwampS] = "m_swamp_s",
        [ManagerCardType.Mafia1] = "m_mafia_1",
        [ManagerCardType.Mafia2] = "m_mafia_2",
        [ManagerCardType.Mafia3] = "m_mafia_3",
        [ManagerCardType.Mafia4] = "m_mafia_4",
        [ManagerCardType.Mafia5] = "m_mafia_5",
        [ManagerCardType.Mafia6] = "m_mafia_6",
        [ManagerCardType.MafiaP] = "m_mafia_p",
        [ManagerCardType.MafiaS] = "m_mafia_s",
        [ManagerCardType.GemExtraction1] = "m_gem_extraction_1",
        [ManagerCardType.GemExtraction2] = "m_gem_extraction_2",
        [ManagerCardType.GemExtraction3] = "m_gem_extraction_3",
        [ManagerCardType.GemExtractionP] = "m_gem_extraction_p",
        [ManagerCardType.GemExtractionS] = "m_gem_extraction_s",
    };
}
