namespace Offers;

/// <summary>Where each of these offers saves when it came, and which shares the player still gets.</summary>
static class RetentionKeys
{
    [StringPrefKey("ROSD")] public const string RetentionOffer = "RetentionOfferData";
    [StringPrefKey("TQOSD")] public const string TrackQueenOffer = "TrackQueenOfferData";
    [StringPrefKey("MBOSD")] public const string MadameBellaOffer = "MadameBellaOfferData";
}
