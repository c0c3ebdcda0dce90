namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey, CardMadnessPrefKey] public const string MadnessTokenAmountKey = "MadnessTokenAmountKey";
    [IntPrefKey, CardMadnessPrefKey] public const string MadnessTokenAdsAvailable = "MadnessTokenAdsAvailable";
    [IntPrefKey, CardMadnessPrefKey] public const string CardMadnessAttempts = "CM_Attempts";
    [IntPrefKey, CardMadnessPrefKey] public const string CardMadnessEventMainQuestKey = "CardMadness_Quests_Key_";
    [IntPrefKey, CardMadnessPrefKey] public const string CoreLevelQuestMainQuestKey = "Level_Quests_Key_";
    [IntPrefKey, CardMadnessPrefKey] public const string MadnessTokenCash = "MadnessTokenCash";

    [StringPrefKey, CardMadnessPrefKey] public const string CardMadnessDataKey = "CardMadnessDataKey";
    [StringPrefKey, CardMadnessPrefKey] public const string LiveOpsCardMadnessDataKey = "LiveOpsCardMadnessDataKey";
    [StringPrefKey, CardMadnessPrefKey] public const string CardGameDataKey = "CardGameDataKey";
    [StringPrefKey, CardMadnessPrefKey] public const string MadnessTokenOfferLastAdDate = "MadnessTokenOfferLastAdDate";
    [StringPrefKey, CardMadnessPrefKey] public const string CardMadnessCycleStartTime = "CM_CycleStart";
    [StringPrefKey, CardMadnessPrefKey] public const string CardMadnessTimeLocal = "CM_FreeLock";
    [StringPrefKey, CardMadnessPrefKey] public const string CardMadnessSoftShopSavesKey = "Card_madness_soft_shop_saves";
    [StringPrefKey, CardMadnessPrefKey] public const string CardMadnessEventAllQuestKey = "CardMadness_All_Quests_Key_";
}
