namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey, BarbequePrefKey] public const string BarbecueAttempts = "HEI_Attempts";
    [IntPrefKey, BarbequePrefKey] public const string BarbecueLastSentStepKey = "BarbecueLastSentStepKey";
    [IntPrefKey, BarbequePrefKey] public const string BarbecueCash = "BarbequeCreamCash";
    [IntPrefKey, BarbequePrefKey] public const string BarbecueCachedCurrencyKey = "BarbecueCachedCurrencyKey";
    [IntPrefKey, BarbequePrefKey] public const string BarbecueOfferLevelKey = "BarbecueOfferLevelKey";

    [IntPrefKey, BurningFestPrefKey] public const string BurningFestAttempts = "HEBF_Attempts";
    [IntPrefKey, BurningFestPrefKey] public const string BurningFestLastSentStepKey = "BurningFestLastSentStepKey";
    [IntPrefKey, BurningFestPrefKey] public const string BurningFestCash = "BurningFestCash";
    [IntPrefKey, BurningFestPrefKey] public const string BurningFestCachedCurrencyKey = "BurningFestCachedCurrencyKey";
    [IntPrefKey, BurningFestPrefKey] public const string BurningFestOfferLevelKey = "BurningFestOfferLevelKey";

    [StringPrefKey, BarbequePrefKey] public const string BarbecueSeasonProgressSavingKey = "Barbeque_season_progress";
    [StringPrefKey, BarbequePrefKey] public const string BarbecueCycleStartTime = "HEI_CycleStart";
    [StringPrefKey, BarbequePrefKey] public const string BarbecueTimeLocal = "HEI_FreeLock";
    [StringPrefKey, BarbequePrefKey] public const string BarbecueSoftShopSavesKey = "Barbeque_soft_shop_saves";

    [StringPrefKey, BurningFestPrefKey] public const string BurningFestCycleStartTime = "BF_HEI_CycleStart";
    [StringPrefKey, BurningFestPrefKey] public const string BurningFestTimeLocal = "BF_HEI_FreeLock";
    [StringPrefKey, BurningFestPrefKey] public const string BurningFestSoftShopSavesKey = "Burning_soft_shop_saves";
    [StringPrefKey, BurningFestPrefKey] public const string BurningFestProgressSavingKey = "Burning_season_progress";

    [StringPrefKey, BarbequePrefKey, BurningFestPrefKey] public const string BBQRewardRenewalTimeKey = "BBQRewRenew";
}
