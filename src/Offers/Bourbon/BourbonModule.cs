namespace Offers;

/// <summary>Bourbon by the barrel, as much as the level's managers lack.</summary>
sealed class BourbonModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single(level => Json.FromText<BourbonLadder>(level.Get<MRemoteConfig>().GetStringValue("bourbon_ladder"))!)
        .Single<BourbonNeed>()
        .Single<BourbonGift>()
        .Offer<BourbonOffer, BourbonProgressOfferScreen>(GameScreenScrollElementType.BourbonProgressOffer, new(Icon.Bourbon, new(0xD8904A, 0x8A4220)))
        .Single<BourbonBanner>(typeof(IShopSection))
        .Lazy<BourbonDebugPage>(typeof(IDebugPage));
}
