namespace Offers;

/// <summary>Three keys, and a cage to open with them.</summary>
sealed class BoxModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Offer<BoxOffer, BoxOfferWindow>(GameScreenScrollElementType.BoxOffer, new(Icon.Key, new(0x7FD0FF, 0x1E5A6A)));
}
