namespace Offers;

/// <summary>Who buys often, pays less.</summary>
sealed class DiscountsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Single<DiscountsPurchasesService>(typeof(IChestDiscounts));
}
