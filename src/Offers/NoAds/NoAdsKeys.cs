namespace Offers;

static class NoAdsKeys
{
    [StringPrefKey("NoAdOfr")] public const string Record = "NoAdsOfferData";
    [IntPrefKey("NoAdScrShwd")] public const string ScreenShown = "NoAdsScreenShowed";
}
