namespace LiveOps;

/// <summary>When an offer ends.</summary>
public enum OfferLifetimeBehaviour : byte
{
    Duration, EventEnd, Endless,
}
