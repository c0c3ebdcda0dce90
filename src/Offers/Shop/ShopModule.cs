namespace Offers;

/// <summary>The shop, on the highway as in an event.</summary>
sealed class ShopModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<FreeGems>()
        .Single<ShopButton>(typeof(IBottomTab), typeof(IShop), typeof(IQuestGuide), typeof(IManagerFinder))
        .Single<GemsSection>(typeof(IShopSection))
        .Single<BoostersSection>(typeof(IShopSection))
        .Single<ChestsSection>(typeof(IShopSection))
        .Single<LegendarySection>(typeof(IShopSection))
        .Single<PantrySection>(typeof(IShopSection))
        .Single<TicketsSection>(typeof(IShopSection))
        .Single<ShopDebugPage>(typeof(IDebugPage));
}
