namespace Offers;

/// <summary>Cards and hammers for the workshop, out of a garage.</summary>
sealed class WorkshopOfferModule : IGameModule
{
    static readonly RarityLook Saturday = new(new(0x8AE0D0, 0x1E7A78), 0x0E4442, 0xE8FFF4);

    public void Core(ScopeBuilder services) => services
        .Offer<WorkshopOffer, WorkshopOfferWindow>(GameScreenScrollElementType.WorkshopOffer, new(Icon.Hammer, new(0x8AE0D0, 0x1E7A78)))
        .OfferBanner<WorkshopOffer, WorkshopOfferWindow>(Saturday, "garage_sale_title", kit => GarageSale.Open(kit, 760, 460).At(Corner.BottomLeft, -60, -16), offer => offer.Bought is not null);
}
