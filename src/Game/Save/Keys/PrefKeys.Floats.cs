namespace Game;

public static partial class PrefKeys
{
    [FloatPrefKey("AllGmTm")] public const string AllGameTime = "pref_game_timer_all_game_time";
    [FloatPrefKey("CrOffCh")] public const string CoreOfflineCache = "CoreOfflineCache";
    [FloatPrefKey] public const string MoneyPurchaseCoefficientKey = "MoneyPurchaseCoefficientKey";
    [FloatPrefKey("SwCmZm")] public const string SavedCameraZoom = "SavedCameraZoom";
}
