namespace Offers;

static class BoxKeys
{
    [StringPrefKey("BxOffDt")] public const string Record = "BoxOfferData";
}
