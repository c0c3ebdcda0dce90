namespace Offers;

/// <summary>Sells peace from commercials to players who get some unasked.</summary>
sealed class NoAdsModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Offer<NoAdsOffer, NoAdsScreen>(GameScreenScrollElementType.NoAdsOffer, new(Icon.Video, new(0xFF8A7A, 0xC8324A)))
        .Single<NoAdsCelebration>()
        .Single<HushMoney>(typeof(IShopSection), typeof(IOfflineStrip))
        .Wake(GameplayStep.AfterMainScreen, (NoAdsOffer offer) => offer.OnAwake())
        .Wake(GameplayStep.AfterMainScreen, (NoAdsCelebration celebration) => celebration.OnAwake());
}
