namespace Offers;

/// <summary>Packs that are paid for once, and pay on three days.</summary>
sealed class RetentionModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Offer<RetentionOffer, RetentionOfferScreen>(GameScreenScrollElementType.RetentionOffer, new(RetentionIcons.AllGreen, new(0x8AF07A, 0x1FA848)))
        .Offer<TrackQueenOffer, TrackQueenOfferScreen>(GameScreenScrollElementType.TrackQueenOffer, new(Icon.Wheel, new(0xFF9A8A, 0xB84AA8)))
        .Offer<MadameBellaOffer, MadameBellaOfferScreen>(GameScreenScrollElementType.MadameBellaOffer, new(Icon.Cards, new(0xC88AFF, 0x5A3AB0)))
        .Lazy<RetentionDebugPage>(typeof(IDebugPage));
}
