namespace Offers;

/// <summary>The two packs that there are once in a player's life.</summary>
sealed class StarterPacksModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<ComboPack>(typeof(ISeller))
        .Single<ChestPack>(typeof(ISeller))
        .Single<ComboPackEvent>(typeof(IGameStartEvent))
        .Single<ChestPackEvent>(typeof(IGameStartEvent))
        .Single<ComboPackButton>(typeof(ISideButton))
        .Single<ChestPackButton>(typeof(ISideButton))
        .Single<ComboPackBanner>(typeof(IShopSection))
        .Single<StarterPacksDebugPage>(typeof(IDebugPage))
        .Single<ChestPackBanner>(typeof(IShopSection));
}
