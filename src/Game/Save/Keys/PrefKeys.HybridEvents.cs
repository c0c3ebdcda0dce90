namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey("BbqAtt"), BarbequePrefKey] public const string BarbecueAttempts = "HEI_Attempts";
    [IntPrefKey("BbqLSSK"), BarbequePrefKey] public const string BarbecueLastSentStepKey = "BarbecueLastSentStepKey";
    [IntPrefKey("CshBbq"), BarbequePrefKey] public const string BarbecueCash = "BarbequeCreamCash";
    [IntPrefKey("BbqCshCrrnc"), BarbequePrefKey] public const string BarbecueCachedCurrencyKey = "BarbecueCachedCurrencyKey";
    [IntPrefKey("BbqOfrLvl"), BarbequePrefKey] public const string BarbecueOfferLevelKey = "BarbecueOfferLevelKey";

    [IntPrefKey("BFAtt"), BurningFestPrefKey] public const string BurningFestAttempts = "HEBF_Attempts";
    [IntPrefKey("BFLSSK"), BurningFestPrefKey] public const string BurningFestLastSentStepKey = "BurningFestLastSentStepKey";
    [IntPrefKey("CshBF"), BurningFestPrefKey] public const string BurningFestCash = "BurningFestCash";
    [IntPrefKey("BbfCshCrrnc"), BurningFestPrefKey] public const string BurningFestCachedCurrencyKey = "BurningFestCachedCurrencyKey";
    [IntPrefKey("BbfOfrLvl"), BurningFestPrefKey] public const string BurningFestOfferLevelKey = "BurningFestOfferLevelKey";

    [StringPrefKey("BbqPrg"), BarbequePrefKey] public const string BarbecueSeasonProgressSavingKey = "Barbeque_season_progress";
    [StringPrefKey("BbqCclST"), BarbequePrefKey] public const string BarbecueCycleStartTime = "HEI_CycleStart";
    [StringPrefKey("BbqTmLc"), BarbequePrefKey] public const string BarbecueTimeLocal = "HEI_FreeLock";
    [StringPrefKey("BbqSftShp"), BarbequePrefKey, ShortenedBy<HybridSoftShopCoder>] public const string BarbecueSoftShopSavesKey = "Barbeque_soft_shop_saves";

    [StringPrefKey("BbfCclST"), BurningFestPrefKey] public const string BurningFestCycleStartTime = "BF_HEI_CycleStart";
    [StringPrefKey("BbfTmLc"), BurningFestPrefKey] public const string BurningFestTimeLocal = "BF_HEI_FreeLock";
    [StringPrefKey("BbfSftShp"), BurningFestPrefKey, ShortenedBy<HybridSoftShopCoder>] public const string BurningFestSoftShopSavesKey = "Burning_soft_shop_saves";
    [StringPrefKey("BbfPrg"), BurningFestPrefKey] public const string BurningFestProgressSavingKey = "Burning_season_progress";

    [StringPrefKey("BBQrwr"), BarbequePrefKey, BurningFestPrefKey] public const string BBQRewardRenewalTimeKey = "BBQRewRenew";
}
