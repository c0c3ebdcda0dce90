namespace Game;

public static partial class PrefKeys
{
    [FloatPrefKey] public const string LteFtueStepsLoggerTime = "LteFtueStepsLoggerTime";
    [FloatPrefKey] public const string TimeInGame = "TimeInGame";
    [FloatPrefKey] public const string IncomeBoostDuration = "IBO_OfferDuration";
    [FloatPrefKey] public const string LevelEventIncomeBoostDuration = "LTE_OfferDuration";
    [FloatPrefKey] public const string AllGameTime = "pref_game_timer_all_game_time";
    [FloatPrefKey] public const string CoreTutorialLogger = "CoreTutorialLogger";
    [FloatPrefKey] public const string CompensationTutorialLogger = "CompensationTutorialLogger";
    [FloatPrefKey] public const string GoldRushTutorialLogger = "GoldRushTutorialLogger";
    [FloatPrefKey] public const string DailyRewardsTutorialLogger = "DailyRewardsTutorialLogger";
    [FloatPrefKey] public const string CoreOfflineCache = "CoreOfflineCache";
    [FloatPrefKey] public const string TanksOfflineTimerCache = "TanksOfflineTimerCache";
    [FloatPrefKey] public const string StarCityOfflineTimerCache = "StarCityOfflineTimerCache";
    [FloatPrefKey] public const string MafiaOfflineTimerCache = "MafiaOfflineTimerCache";
    [FloatPrefKey] public const string GemExtractionOfflineTimerCache = "GemExtractionOfflineTimerCache";
    [FloatPrefKey] public const string SwampLouisianaOfflineTimerCache = "SwampLouisianaOfflineTimerCache";
    [FloatPrefKey] public const string MoneyPurchaseCoefficientKey = "MoneyPurchaseCoefficientKey";
    [FloatPrefKey] public const string SavedCameraZoom = "SavedCameraZoom";
    [FloatPrefKey] public const string AdRevenueCache = "AdRevenueCache";
    [FloatPrefKey] public const string OrdersTutorialLogger = "OrdersTutorialLogger";
}
