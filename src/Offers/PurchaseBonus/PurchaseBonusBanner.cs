namespace Offers;

/// <summary>Tells in the shop's window what comes with the next purchase.</summary>
sealed class PurchaseBonusBanner(PurchaseBonusService bonuses, GameStats stats, IEnumerable<IShop> shops) : IShopSection
{
    RowLayout _change;

    public ShopPlace Place => ShopPlace.Offers;
    public bool IsAvailable => stats.LevelNumber > 0 && bonuses.Next.Count > 0;

    public Node Build(Kit kit)
    {
        var button = kit.Button(Look.Green, "purchase_bonus_gems");
        button.Clicked += () => shops.Only()?.Show(ShopPlace.Gems);
        return kit.Banner(new(new(0x9CF05C, 0x2FA84F), 0x14602A, 0xE8FFC8),
            kit.Bust(ManagerLooks.All[StateTutorials.Bookkeeper]).Sized(430, 430).At(Corner.BottomLeft, -100, -40),
            "purchase_bonus_title", "purchase_bonus_banner", button).With((_change = kit.Row(16)).Sized(330, 160).At(Corner.BottomLeft, 262, 24));
    }

    public void Refresh()
    {
        var kit = new Kit();
        _change.Holding([.. bonuses.Next.Select(reward => kit.RewardPreview(reward, 154).Node)]);
    }
}
