namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey("MdnssTkn"), CardMadnessPrefKey] public const string MadnessTokenAmountKey = "MadnessTokenAmountKey";
    [IntPrefKey("CrQstMain")] public const string CoreLevelQuestMainQuestKey = "Level_Quests_Key_";
    [IntPrefKey("MdnssTkCsh"), CardMadnessPrefKey] public const string MadnessTokenCash = "MadnessTokenCash";

    [StringPrefKey("CMftShp"), CardMadnessPrefKey, ShortenedBy<HybridSoftShopCoder>] public const string CardMadnessSoftShopSavesKey = "Card_madness_soft_shop_saves";
    [StringPrefKey("CrdMdnssAllLvlQst"), CardMadnessPrefKey, ShortenedBy<QuestCoder>] public const string CardMadnessEventAllQuestKey = "CardMadness_All_Quests_Key_";
}
