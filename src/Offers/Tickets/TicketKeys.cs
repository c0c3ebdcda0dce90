namespace Offers;

static class TicketKeys
{
    [StringPrefKey("TktOfr")] public const string Record = "TicketOfferData";
}
