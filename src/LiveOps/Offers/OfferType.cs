namespace LiveOps;

/// <summary>How an offer plays: sold at once, or filled, climbed or followed step by step.</summary>
public enum OfferType : byte
{
    Regular, Piggy, Steps, Chain, Milestone,
}
