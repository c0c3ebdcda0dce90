namespace Features;

/// <summary>Where badges and their counts are saved.</summary>
static class AchievementKeys
{
    [StringPrefKey("GmAcvmPrgss")] public const string GameAchievementProgress = "GameAchievementProgress";
    [IntPrefKey("BldStAmnt")] public const string BuildStationAmount = "BuildStationAmount";
    [IntPrefKey("HrdWrkAm")] public const string HiredWorkersAmount = "HiredWorkersAmount";
    [IntPrefKey("BoughtLvlUpAm")] public const string BoughtLevelUpgradeAmount = "BoughtLevelUpgradeAmount";
    [IntPrefKey("ErndStrAm")] public const string EarnedStarAmount = "EarnedStarAmount";
    [IntPrefKey("BrPggAm")] public const string BrokenPiggyAmount = "BrokenPiggyAmount";
    [IntPrefKey("UpddVltCrdAm")] public const string UpgradedVaultCardAmount = "UpgradedVaultCardAmount";
    [IntPrefKey("PdmAm")] public const string PodiumAmount = "PodiumAmount";
    [IntPrefKey("CmplPssAm")] public const string CompletedPassAmount = "CompletedEventPassAmount";
    [IntPrefKey("FstStpAm")] public const string FestivalStepAmount = "FestivalStepAmount";
    [IntPrefKey("FndVicChAm")] public const string FoundVictorChestAmount = "FoundVictorChestAmount";
    [IntPrefKey("CmplCrdMdnAm")] public const string CompletedCardMadnessAmount = "CompletedCardMadnessAmount";
    [IntPrefKey("GrDgAmt")] public const string GoldRushDugAmount = "GoldRushDugAmount";
    [IntPrefKey("ClmdUfoRwdAm")] public const string ClaimedUfoRewardAmount = "ClaimedUfoRewardAmount";
    [IntPrefKey("WtchdScnAm")] public const string WatchedSceneAmount = "WatchedSceneAmount";
}
