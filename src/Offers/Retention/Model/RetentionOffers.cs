namespace Offers;

/// <summary>Three sizes of packs, once the starter packs are over.</summary>
public sealed class RetentionOffer(OfferDesk desk, FeatureGates gates, ChestPack starter)
    : ThreeDayOffer("retention_offer", RetentionKeys.RetentionOffer, desk, gates)
{
    public override GameStartEventType Order => GameStartEventType.RetentionOffer;
    public override bool IsDue => starter.Expired && base.IsDue;
    protected override string Title => "retention_title";
}

/// <summary>Letty's packs, for players who have come to the shooting range.</summary>
public sealed class TrackQueenOffer(OfferDesk desk, FeatureGates gates)
    : ThreeDayOffer("track_queen_offer", RetentionKeys.TrackQueenOffer, desk, gates)
{
    public override GameStartEventType Order => GameStartEventType.TrackQueenOffer;
    protected override string Title => "track_queen_title";
}

/// <summary>A legend's packs, for players who have come to the casino.</summary>
public sealed class MadameBellaOffer(OfferDesk desk, FeatureGates gates)
    : ThreeDayOffer("madame_bella_offer", RetentionKeys.MadameBellaOffer, desk, gates)
{
    public override GameStartEventType Order => GameStartEventType.MadameBellaOffer;
    protected override string Title => "madame_bella_title";
}
