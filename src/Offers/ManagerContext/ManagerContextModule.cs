namespace Offers;

/// <summary>Sells for gems what a station's managers lack, in the window where the player puts them to work.</summary>
sealed class ManagerContextModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<ManagerContextOfferCalculator>()
        .Single<ManagerContextOfferService>()
        .Single<ManagerContextOfferPurchase>()
        .Single<ManagerContextOfferBanner>(typeof(IAssignBanner))
        .Lazy<ManagerContextDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.AfterMainScreen, (ManagerContextOfferService offer) => offer.OnAwake());
}
