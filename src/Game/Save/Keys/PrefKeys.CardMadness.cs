namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey("MdnssTkn"), CardMadnessPrefKey] public const string MadnessTokenAmountKey = "MadnessTokenAmountKey";
    [IntPrefKey("MdnssTknAdAv"), CardMadnessPrefKey] public const string MadnessTokenAdsAvailable = "MadnessTokenAdsAvailable";
    [IntPrefKey("CMAtt"), CardMadnessPrefKey] public const string CardMadnessAttempts = "CM_Attempts";
    [IntPrefKey("CrdMdnssEvMain"), CardMadnessPrefKey] public const string CardMadnessEventMainQuestKey = "CardMadness_Quests_Key_";
    [IntPrefKey("CrQstMain"), CardMadnessPrefKey] public const string CoreLevelQuestMainQuestKey = "Level_Quests_Key_";
    [IntPrefKey("MdnssTkCsh"), CardMadnessPrefKey] public const string MadnessTokenCash = "MadnessTokenCash";

    [StringPrefKey("CrdMndssDt"), CardMadnessPrefKey] public const string CardMadnessDataKey = "CardMadnessDataKey";
    [StringPrefKey("LOCrdMndssDt"), CardMadnessPrefKey] public const string LiveOpsCardMadnessDataKey = "LiveOpsCardMadnessDataKey";
    [StringPrefKey("CrdGmDt"), CardMadnessPrefKey] public const string CardGameDataKey = "CardGameDataKey";
    [StringPrefKey("MdnssTkOffLs"), CardMadnessPrefKey] public const string MadnessTokenOfferLastAdDate = "MadnessTokenOfferLastAdDate";
    [StringPrefKey("CmCclST"), CardMadnessPrefKey] public const string CardMadnessCycleStartTime = "CM_CycleStart";
    [StringPrefKey("CmTmLc"), CardMadnessPrefKey] public const string CardMadnessTimeLocal = "CM_FreeLock";
    [StringPrefKey("CMftShp"), CardMadnessPrefKey, ShortenedBy<HybridSoftShopCoder>] public const string CardMadnessSoftShopSavesKey = "Card_madness_soft_shop_saves";
    [StringPrefKey("CrdMdnssAllLvlQst"), CardMadnessPrefKey, ShortenedBy<QuestCoder>] public const string CardMadnessEventAllQuestKey = "CardMadness_All_Quests_Key_";
}
