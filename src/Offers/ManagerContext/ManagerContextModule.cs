namespace Offers;

/// <summary>What a station's managers lack, for gems, where the player meets them.</summary>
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
