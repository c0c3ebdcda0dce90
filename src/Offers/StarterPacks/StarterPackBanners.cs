namespace Offers;

/// <summary>A pack in the shop's window, as long as it is on sale.</summary>
abstract class StarterPackBanner(StarterPack pack) : IShopSection
{
    public ShopPlace Place => ShopPlace.Offers;
    public bool IsAvailable => pack.IsOnSale;
    public TimeSpan? TimeLeft => pack.Countdown;
    public abstract Node Build(Kit kit);
    public void Refresh() { }
}

sealed class ComboPackBanner(ComboPack pack, MUI ui) : StarterPackBanner(pack)
{
    static readonly RarityLook Noon = new(new(0xFFC93A, 0xF07A1E), 0x8A2408, 0xFFF0A0);

    public override Node Build(Kit kit) => kit.Banner(Noon, ComboMeal.Serve(kit, 660, 460, out _).At(Corner.BottomLeft, -40, -30),
        "starter_pack_title", "starter_pack_banner", kit.BannerButton<ComboPackWindow>(ui));
}

sealed class ChestPackBanner(ChestPack pack, MUI ui) : StarterPackBanner(pack)
{
    static readonly RarityLook Evening = new(new(0x5CD6CC, 0x1E7F8C), 0x0A3A48, 0xD8FFF0);

    /// <summary>The luggage belt runs on behind the texts.</summary>
    public override Node Build(Kit kit)
    {
        var belt = LuggageBelt.Roll(kit, 1240, 440, out _).At(Corner.BottomLeft, -20, -20);
        (belt.Width, belt.Middle) = (17.2f, belt.Middle with { X = 4 });
        return kit.Banner(Evening, belt, "chest_pack_title", "chest_pack_banner", kit.BannerButton<ChestPackWindow>(ui));
    }
}
