namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey, VictorBackyardPrefKey] public const string VictorsBackyardAttempts = "VB_Attempts";
    [IntPrefKey, VictorBackyardPrefKey] public const string VictorBackyardEventMainQuestKey = "Victor_Quests_Key_";
    [IntPrefKey, VictorBackyardPrefKey] public const string ShovelsAmountKey = "ShovelsAmountKey";
    [IntPrefKey, VictorBackyardPrefKey] public const string ShovelsCash = "SpadesCash";
    [IntPrefKey, VictorBackyardPrefKey] public const string VictorBackyardTutorialEnded = "VictorBackyardTutorialEnded";
    [IntPrefKey, VictorBackyardPrefKey] public const string OnVictorBackyardPlayerMissedPhraseCurrentIndex = "OnVictorBackyardPlayerMissedPhraseCurrentIndex";
    [IntPrefKey, VictorBackyardPrefKey] public const string OnVictorBackyardPlayerFoundPhraseCurrentIndex = "OnVictorBackyardPlayerFoundPhraseCurrentIndex";
    [IntPrefKey, VictorBackyardPrefKey] public const string IsDigLevelNumberChangedKey = "IsDigLevelNumberChangedKey";

    [StringPrefKey, VictorBackyardPrefKey] public const string VictorsBackyardCycleStartTime = "VB_HEI_CycleStart";
    [StringPrefKey, VictorBackyardPrefKey] public const string VictorsBackyardTimeLocal = "VB_HEI_FreeLock";
    [StringPrefKey, VictorBackyardPrefKey] public const string VictorsBackyardSoftShopSavesKey = "Victors_backyard_soft_shop_saves";
    [StringPrefKey, VictorBackyardPrefKey] public const string VictorBackyardEventAllQuestKey = "Victor_All_Quests_Key_";
    [StringPrefKey, VictorBackyardPrefKey] public const string VictorBackyardProgressKey = "victor_backyard_progress_key";
    [StringPrefKey, VictorBackyardPrefKey] public const string VictorBackyardLiveOpsProgressKey = "victor_backyard_liveops_progress_key";
    [StringPrefKey, VictorBackyardPrefKey] public const string ShovelOfferLastAdDate = "ShovelOfferLastAdDate";
    [StringPrefKey, VictorBackyardPrefKey] public const string DigLevelDataKey = "DigLevelDataKey";
}
