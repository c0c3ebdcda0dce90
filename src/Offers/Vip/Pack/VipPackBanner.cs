namespace Offers;

/// <summary>A look into the minibar, from the shop.</summary>
sealed class VipPackBanner(VipPack pack, MUI ui) : IShopSection
{
    static readonly RarityLook Velvet = new(new(0xB0347A, 0x3A0E4A), 0x3A0A34, 0xFFA0D0);

    public ShopPlace Place => ShopPlace.Offers;
    public bool IsAvailable => pack.IsOnSale;

    public Node Build(Kit kit)
    {
        var bar = Minibar.Open(kit, 1240, 440, out _).At(Corner.BottomLeft, -20, -20);
        (bar.Width, bar.Middle) = (15.6f, bar.Middle with { X = 3.2f, Y = 2.4f });
        return kit.Banner(Velvet, bar, "vip_pack_title", "vip_pack_banner", kit.BannerButton<VipPackWindow>(ui));
    }

    public void Refresh() { }
}
