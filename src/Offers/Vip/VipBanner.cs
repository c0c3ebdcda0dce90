namespace Offers;

/// <summary>The way to the limousines. It stays in the shop's window until the last of them has been bought.</summary>
sealed class VipBanner(BigBossController vip, FeatureGates gates, MUI ui) : IShopSection
{
    static readonly RarityLook Velvet = new(new(0xD8388A, 0x5A1036), 0x4A0A2C, 0xFF9AC0);

    static readonly Sprite Curtain = new("curtain", new(600, 406, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 640, 420), 0xB8203E, 0x6A0E24);
        for (var x = 0; x < 600; x += 60)
        {
            canvas.Fill(Shape.Box(x, 0, 22, 420), 0x3A0414, .45f);
            canvas.Fill(Shape.Box(x + 34, 0, 12, 420), 0xFF8A9A, .28f);
        }
        canvas.Fill(Shape.Box(0, 0, 10, 420), 0xFFD24A);
    }));

    public ShopPlace Place => ShopPlace.Offers;
    public bool IsAvailable => gates.Of("vip").IsOpen && vip.PurchasedTier.CurrentValue < vip.Tiers.Count;

    /// <summary>The limousine is longer than the banner, and ends behind a curtain.</summary>
    public Node Build(Kit kit)
    {
        var view = kit.Stage(VipWindow.Golden.Mesh.Placed(), 720, 380, new(1.72f, 1.12f, .85f), 4f, 6, 0, 5, VipCar.Flashbulbs).At(Corner.BottomLeft, 0, 6);
        return kit.Banner(Velvet, Node.Ui("hotel").Fill().With(view, Picture(Curtain, 600, 406).At(Corner.Right)), "vip_title", "vip_joke", kit.BannerButton<VipWindow>(ui));
    }

    public void Refresh() { }
}
