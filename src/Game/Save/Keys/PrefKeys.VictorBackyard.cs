namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey("VBAtt"), VictorBackyardPrefKey] public const string VictorsBackyardAttempts = "VB_Attempts";
    [IntPrefKey("VctQstMain"), VictorBackyardPrefKey] public const string VictorBackyardEventMainQuestKey = "Victor_Quests_Key_";
    [IntPrefKey("ShvAm"), VictorBackyardPrefKey] public const string ShovelsAmountKey = "ShovelsAmountKey";
    [IntPrefKey("CshShv"), VictorBackyardPrefKey] public const string ShovelsCash = "SpadesCash";
    [IntPrefKey("TtrVctBckyrd"), VictorBackyardPrefKey] public const string VictorBackyardTutorialEnded = "VictorBackyardTutorialEnded";
    [IntPrefKey("VctBckrdMss"), VictorBackyardPrefKey]
    public const string OnVictorBackyardPlayerMissedPhraseCurrentIndex = "OnVictorBackyardPlayerMissedPhraseCurrentIndex";
    [IntPrefKey("VctBckrdFnd"), VictorBackyardPrefKey]
    public const string OnVictorBackyardPlayerFoundPhraseCurrentIndex = "OnVictorBackyardPlayerFoundPhraseCurrentIndex";
    [IntPrefKey("DgLvlNumChngd"), VictorBackyardPrefKey] public const string IsDigLevelNumberChangedKey = "IsDigLevelNumberChangedKey";

    [StringPrefKey("VBCclST"), VictorBackyardPrefKey] public const string VictorsBackyardCycleStartTime = "VB_HEI_CycleStart";
    [StringPrefKey("VBfTmLc"), VictorBackyardPrefKey] public const string VictorsBackyardTimeLocal = "VB_HEI_FreeLock";
    [StringPrefKey("VBSftShp"), VictorBackyardPrefKey, ShortenedBy<HybridSoftShopCoder>]
    public const string VictorsBackyardSoftShopSavesKey = "Victors_backyard_soft_shop_saves";
    [StringPrefKey("VctAllLvlQst"), VictorBackyardPrefKey, ShortenedBy<QuestCoder>] public const string VictorBackyardEventAllQuestKey = "Victor_All_Quests_Key_";
    [StringPrefKey("VctPrgrs"), VictorBackyardPrefKey] public const string VictorBackyardProgressKey = "victor_backyard_progress_key";
    [StringPrefKey("VctLoPrgrs"), VictorBackyardPrefKey] public const string VictorBackyardLiveOpsProgressKey = "victor_backyard_liveops_progress_key";
    [StringPrefKey("ShvlOffLstAdDt"), VictorBackyardPrefKey] public const string ShovelOfferLastAdDate = "ShovelOfferLastAdDate";
    [StringPrefKey("DigLvlDt"), VictorBackyardPrefKey, ShortenedBy<DigDataCoder>] public const string DigLevelDataKey = "DigLevelDataKey";
}
