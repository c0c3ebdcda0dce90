namespace Offers;

/// <summary>The backend's offers.</summary>
sealed class OffersModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<OffersController>(typeof(IGameStartEvent))
        .Single<OfferWindows>(typeof(IOfferController))
        .Wake(GameplayStep.OffersPost, (OffersController offers) => offers.OnAwake());
}
