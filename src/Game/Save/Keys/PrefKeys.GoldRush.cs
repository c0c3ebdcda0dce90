namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey, GoldRushPrefKey] public const string GoldRushAttempts = "GR_Attempts";
    [IntPrefKey, GoldRushPrefKey] public const string DrillsAmountKey = "DrillsAmountKey";
    [IntPrefKey, GoldRushPrefKey] public const string GoldNuggetsAmountKey = "GoldNuggetsAmountKey";
    [IntPrefKey, GoldRushPrefKey] public const string GoldRushDrills = "GoldRushDrills";
    [IntPrefKey, GoldRushPrefKey] public const string GoldNuggets = "GoldNuggets";
    [IntPrefKey, GoldRushPrefKey] public const string GoldenPassKey = "GoldenPassKey";
    [IntPrefKey, GoldRushPrefKey] public const string NuggetsCollectedKey = "DrillsCollectedKey";
    [IntPrefKey, GoldRushPrefKey] public const string GrNotificationShown = "GrNotificationShown";

    [StringPrefKey, GoldRushPrefKey] public const string GoldRushCycleStartTime = "GR_HEI_CycleStart";
    [StringPrefKey, GoldRushPrefKey] public const string GoldRusTimeLocal = "GR_HEI_FreeLock";
    [StringPrefKey, GoldRushPrefKey] public const string GoldRushSoftShopSavesKey = "Gold_rush_soft_shop_saves";
    [StringPrefKey, GoldRushPrefKey] public const string GoldRushLevelDataKey = "GoldRushLevelDataKey";
    [StringPrefKey, GoldRushPrefKey] public const string GoldRushCellPopupTimer = "GoldRushCellTimer";
}
