namespace Offers;

/// <summary>The two packs that are on sale once in a player's life.</summary>
sealed class StarterPacksModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Offer<ComboPack, ComboPackWindow>(GameScreenScrollElementType.StarterPackOffer, new(Icon.Burger, new(0xFFB42A, 0xF07A1E)))
        .Offer<ChestPack, ChestPackWindow>(GameScreenScrollElementType.ChestOffer, new(ChestLook.Red.Icon, new(0x5CD6CC, 0x1E7F8C)))
        .Single<ComboPackBanner>(typeof(IShopSection))
        .Single<ChestPackBanner>(typeof(IShopSection));
}
