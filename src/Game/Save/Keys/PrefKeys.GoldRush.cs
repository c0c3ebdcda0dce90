namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey("GRAtt"), GoldRushPrefKey] public const string GoldRushAttempts = "GR_Attempts";
    [IntPrefKey("DrlsAm"), GoldRushPrefKey] public const string DrillsAmountKey = "DrillsAmountKey";
    [IntPrefKey("GlNgAm"), GoldRushPrefKey] public const string GoldNuggetsAmountKey = "GoldNuggetsAmountKey";
    [IntPrefKey("GldRshDrls"), GoldRushPrefKey] public const string GoldRushDrills = "GoldRushDrills";
    [IntPrefKey("GldNgts"), GoldRushPrefKey] public const string GoldNuggets = "GoldNuggets";
    [IntPrefKey("GldPsKey"), GoldRushPrefKey] public const string GoldenPassKey = "GoldenPassKey";
    [IntPrefKey("DrlsKy"), GoldRushPrefKey] public const string NuggetsCollectedKey = "DrillsCollectedKey";
    [IntPrefKey("GrNtfSh"), GoldRushPrefKey] public const string GrNotificationShown = "GrNotificationShown";

    [StringPrefKey("GrCclST"), GoldRushPrefKey] public const string GoldRushCycleStartTime = "GR_HEI_CycleStart";
    [StringPrefKey("GrTmLc"), GoldRushPrefKey] public const string GoldRusTimeLocal = "GR_HEI_FreeLock";
    [StringPrefKey("GRSftShp"), GoldRushPrefKey, ShortenedBy<HybridSoftShopCoder>] public const string GoldRushSoftShopSavesKey = "Gold_rush_soft_shop_saves";
    [StringPrefKey("GrLvlDt"), GoldRushPrefKey] public const string GoldRushLevelDataKey = "GoldRushLevelDataKey";
    [StringPrefKey("GRCShTm"), GoldRushPrefKey] public const string GoldRushCellPopupTimer = "GoldRushCellTimer";
}
