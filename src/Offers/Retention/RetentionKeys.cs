namespace Offers;

/// <summary>For each offer of packs that pay on three days when it came, and what its packs still owe.</summary>
static class RetentionKeys
{
    [StringPrefKey("ROSD")] public const string RetentionOffer = "RetentionOfferData";
    [StringPrefKey("TQOSD")] public const string TrackQueenOffer = "TrackQueenOfferData";
    [StringPrefKey("MBOSD")] public const string MadameBellaOffer = "MadameBellaOfferData";
}
