namespace Game;

public static partial class PrefKeys
{
    [FloatPrefKey("AllGmTm")] public const string AllGameTime = "pref_game_timer_all_game_time";
    [FloatPrefKey("CrOffCh")] public const string CoreOfflineCache = "CoreOfflineCache";
    [FloatPrefKey] public const string MoneyPurchaseCoefficientKey = "MoneyPurchaseCoefficientKey";
    [FloatPrefKey] public const string UpgradePurchaseCoefficientKey = "UpgradePurchaseCoefficientKey";
    [FloatPrefKey("SttgSndVl")] public const string SoundVolume = "MA_SoundVolume";
    [FloatPrefKey("SttgMscVl")] public const string MusicVolume = "MA_MusicVolume";
    [FloatPrefKey("SwCmZm")] public const string SavedCameraZoom = "SavedCameraZoom";

    /// <summary>
    /// The play time at which the event log was told of the last step: of the first levels' lessons, of those for old saves, in the cellar, in the mine,
    /// and on daily rewards.
    /// </summary>
    [FloatPrefKey("CrTtrLgg")] public const string LastCoreStep = "CoreTutorialLogger";
    [FloatPrefKey("CmpTtrLgg")] public const string LastOldSaveStep = "CompensationTutorialLogger";
    [FloatPrefKey("OrTtrLgg")] public const string LastOrderStep = "OrdersTutorialLogger";
    [FloatPrefKey("GrTrLgg")] public const string LastMineStep = "GoldRushTutorialLogger";
    [FloatPrefKey("DRTrLgg")] public const string LastDailyStep = "DailyRewardsTutorialLogger";
}
