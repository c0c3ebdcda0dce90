namespace Offers;

/// <summary>Players who buy often pay less.</summary>
sealed class DiscountsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Single<DiscountsPurchasesService>(typeof(IChestDiscounts));
}
