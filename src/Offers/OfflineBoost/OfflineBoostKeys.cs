namespace Offers;

static class OfflineBoostKeys
{
    [StringPrefKey("OBOSD")] public const string Record = "OfflineBoostOfferData";
}
