namespace Offers;

/// <summary>Bourbon by the barrel, as much as the level's managers lack.</summary>
sealed class BourbonModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single(level => level.Get<MRemoteConfig>().GetRecord<BourbonLadder>("bourbon_ladder", ladder => ladder.IsSound))
        .Single<BourbonNeed>()
        .Single<BourbonGift>()
        .Offer<BourbonOffer, BourbonProgressOfferScreen>(GameScreenScrollElementType.BourbonProgressOffer, new(Icon.Bourbon, new(0xD8904A, 0x8A4220)), (offer, _) => $"+{offer.Bourbon:N0}")
        .OfferBanner<BourbonOffer, BourbonProgressOfferScreen>(RarityLook.Legendary, "very_old_title", kit => kit.Ware(BourbonWares.Keg, 380).At(Corner.BottomLeft, 90, 10), _ => true)
        .Lazy<BourbonDebugPage>(typeof(IDebugPage));
}
