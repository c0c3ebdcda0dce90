namespace Offers;

/// <summary>Where boosters for all businesses are saved, and for how long commercials still double the income.</summary>
static class BoosterKeys
{
    [StringPrefKey("ShpSvOffNw")] public const string Running = "SOC_SavedOffers_New";
    [StringPrefKey("ShpOffInv")] public const string Stock = "SOC_OffersInventory";
    [IntPrefKey("IncGmBstActCnt")] public const string ActivatedCount = "IncomeGemBoosterActivatedCount";

    [IntPrefKey("NCPrmInc")] public const string PermanentlyDoubled = "PermanentIncomeNonConsumable";

    [StringPrefKey("IncOffTm")] public const string DoubledSince = "IBO_OfferGetTime";
    [FloatPrefKey("IncBstDur")] public const string DoubledFor = "IBO_OfferDuration";
    [StringPrefKey("LteOffTm")] public const string EventDoubledSince = "LTE_OfferGetTime";
    [FloatPrefKey("LteBstDur")] public const string EventDoubledFor = "LTE_OfferDuration";
    [IntPrefKey("IncOfActCnt")] public const string DoubledCount = "IncomeOfferActivatedCount";
}
