namespace Offers;

/// <summary>What is sold once to players with a young crew: chests, a legend in his box, and more cards of managers whom they know.</summary>
sealed class ManagerOffersModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Offer<Lvl2ManagerOffer, Lvl2ManagerOfferPopup>(GameScreenScrollElementType.ManagersProgressOffer, new(ChestLook.Blue.Icon, new(0xFF8AC0, 0xC82C8A)))
        .Offer<ManagerOffer, ManagerOfferPopup>(GameScreenScrollElementType.ManagerOffer, new(Icon.Crown, new(0x6FA8FF, 0x2E5FD4)), (offer, prices) => prices.Discount(offer.All[0]))
        .Offer<ManagerBundleOffer, ManagerBundleOfferPopup>(GameScreenScrollElementType.ManagerBundleOffer, new(Icon.Manager, new(0xF878B0, 0xC82C8A)))
        .Lazy<ManagerOffersDebugPage>(typeof(IDebugPage));
}
