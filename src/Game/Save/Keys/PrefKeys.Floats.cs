namespace Game;

public static partial class PrefKeys
{
    [FloatPrefKey("LteFtueLgg")] public const string LteFtueStepsLoggerTime = "LteFtueStepsLoggerTime";
    [FloatPrefKey("GmTm")] public const string TimeInGame = "TimeInGame";
    [FloatPrefKey("IncBstDur")] public const string IncomeBoostDuration = "IBO_OfferDuration";
    [FloatPrefKey("LteBstDur")] public const string LevelEventIncomeBoostDuration = "LTE_OfferDuration";
    [FloatPrefKey("AllGmTm")] public const string AllGameTime = "pref_game_timer_all_game_time";
    [FloatPrefKey("CrTtrLgg")] public const string CoreTutorialLogger = "CoreTutorialLogger";
    [FloatPrefKey("CmpTtrLgg")] public const string CompensationTutorialLogger = "CompensationTutorialLogger";
    [FloatPrefKey("GrTrLgg")] public const string GoldRushTutorialLogger = "GoldRushTutorialLogger";
    [FloatPrefKey("DRTrLgg")] public const string DailyRewardsTutorialLogger = "DailyRewardsTutorialLogger";
    [FloatPrefKey("CrOffCh")] public const string CoreOfflineCache = "CoreOfflineCache";
    [FloatPrefKey] public const string MoneyPurchaseCoefficientKey = "MoneyPurchaseCoefficientKey";
    [FloatPrefKey("SwCmZm")] public const string SavedCameraZoom = "SavedCameraZoom";
    [FloatPrefKey] public const string AdRevenueCache = "AdRevenueCache";
    [FloatPrefKey("OrTtrLgg")] public const string OrdersTutorialLogger = "OrdersTutorialLogger";
}
