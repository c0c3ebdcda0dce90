namespace Offers;

static class EndlessKeys
{
    [StringPrefKey("EnssODt")] public const string Record = "EndlessOfferData";
}
