namespace Offers;

/// <summary>The backend's offers.</summary>
sealed class OffersModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<OffersController>(typeof(IGameStartEvent))
        .Single<OfferWindows>(typeof(IOfferController))
        .Single<IShopSection>(OfferBanner.Bourbon)
        .Single<IShopSection>(OfferBanner.Managers)
        .Single<OffersDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.OffersPost, (OffersController offers) => offers.OnAwake());

    /// <summary>There, no window opens by itself: the event has news of its own.</summary>
    public void EventLevel(ScopeBuilder services) => services
        .Single<OffersController>()
        .Single<EventLevelOffers>(typeof(IOfferController))
        .Wake(GameplayStep.OffersPost, (OffersController offers) => offers.OnAwake());
}
