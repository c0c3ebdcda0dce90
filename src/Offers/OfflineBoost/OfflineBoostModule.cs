namespace Offers;

/// <summary>Packs for the night, while businesses earn and their owner sleeps.</summary>
sealed class OfflineBoostModule : IGameModule
{
    static readonly RarityLook Night = new(new(0x6A4AD0, 0x2E2296), 0x1A1258, 0xB8A0FF);

    public void Core(ScopeBuilder services) => services
        .Offer<OfflineBoostOffer, OfflineBoostWindow>(GameScreenScrollElementType.OfflineBoostOffer, new(Icon.Bed, new(0x8A7CF0, 0x4A34B8)))
        .OfferBanner<OfflineBoostOffer, OfflineBoostWindow>(Night, "night_shift_title", kit => NightShift.Sleep(kit, 760, 450).At(Corner.BottomLeft, -70, -16));
}
