namespace Offers;

/// <summary>Gives something back to players who pay for the first and for the second time.</summary>
sealed class PurchaseBonusModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<PurchaseBonusService>(typeof(IPurchaseLog))
        .Single<PurchaseBonusPresenter>(typeof(IGameStartEvent))
        .Lazy<PurchaseBonusDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.OffersPost, (PurchaseBonusPresenter presenter) => presenter.OnPostAwake());

    public void Core(ScopeBuilder services) => services.Single<PurchaseBonusBanner>(typeof(IShopSection));
}
