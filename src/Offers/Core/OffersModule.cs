namespace Offers;

/// <summary>The backend's offers.</summary>
sealed class OffersModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<OffersController>(typeof(IGameStartEvent))
        .Single<OfferWindows>(typeof(IOfferController))
        .Single<IShopSection>(OfferBanner.Bourbon)
        .Single<IShopSection>(OfferBanner.Managers)
        .Single<OffersPage>(typeof(IDebugPage))
        .Wake(GameplayStep.OffersPost, (OffersController offers) => offers.OnAwake());
}
