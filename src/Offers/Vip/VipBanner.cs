namespace Offers;

/// <summary>The way to the limousines. It stays in the shop's window until the last of them has been bought.</summary>
sealed class VipBanner(BigBossController vip, FeatureGates gates, MUI ui) : IShopSection
{
    static readonly RarityLook Velvet = new(new(0xD8388A, 0x5A1036), 0x4A0A2C, 0xFF9AC0);

    public ShopPlace Place => ShopPlace.Offers;
    public bool IsAvailable => gates.Of("vip").IsOpen && vip.PurchasedTier.CurrentValue < vip.Tiers.Count;

    public Node Build(Kit kit)
    {
        var car = VipWindow.Golden;
        var view = kit.Stage(car.Mesh.Placed(), 1180, 330, new(2.7f, 1.02f, .85f), 5.9f, 6, 0, 5, VipCar.Flashbulbs).At(Corner.BottomLeft, 0, 10);
        return kit.Banner(Velvet, view, "vip_title", "vip_joke", kit.BannerButton<VipWindow>(ui));
    }

    public void Refresh() { }
}
