namespace Offers;

static class WorkshopKeys
{
    [StringPrefKey("WsOffDt")] public const string Record = "WorkshopOfferData";
}
