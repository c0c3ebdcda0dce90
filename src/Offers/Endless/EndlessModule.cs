namespace Offers;

/// <summary>The road on which some exits are free.</summary>
sealed class EndlessModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<FreewayAhead>(typeof(IPlaceAhead))
        .Offer<EndlessOffer, EndlessOfferWindow>(GameScreenScrollElementType.EndlessOffer, new(Icon.Car, new(0xFF9A8A, 0x8A4AC4)));
}
