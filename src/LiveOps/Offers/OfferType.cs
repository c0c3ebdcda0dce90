namespace LiveOps;

/// <summary>How an offer plays: sold at once, filled, or followed step by step.</summary>
public enum OfferType : byte
{
    Regular, Piggy, Chain = 3, Milestone,
}
