namespace Offers;

/// <summary>The barrel in the shop's window, as long as it is on sale.</summary>
sealed class BourbonBanner(BourbonOffer offer, MUI ui) : IShopSection
{
    public ShopPlace Place => ShopPlace.Offers;
    public bool IsAvailable => offer.IsOnSale;

    public Node Build(Kit kit) => kit.Banner(RarityLook.Legendary, kit.Ware(BourbonWares.Keg, 380).At(Corner.BottomLeft, 90, 10), "very_old_title", "very_old_joke",
        kit.BannerButton<BourbonProgressOfferScreen>(ui));

    public void Refresh() { }
}
