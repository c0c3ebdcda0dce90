namespace Offers.Tests;

public class DiscountsTests
{
    [Theory]
    [InlineData(4, 80, 0)]
    [InlineData(5, 72, 1)]
    [InlineData(39, 68, 2)]
    [InlineData(40, 64, 3)]
    public void Who_buys_often_pays_less_for_things_of_that_kind(int bought, int price, int step)
    {
        using var player = new Newcomer();
        var discounts = player.Get<DiscountsPurchasesService>();
        for (var i = 0; i < bought; i++)
            discounts.IncrementPurchasesCount(DiscountsPurchasesType.Chests);

        Assert.Equal(price, player.Get<LootBoxUIMediator>().GetCost(new(LootBoxType.rare, 80)));
        Assert.Equal(step, discounts.GetSaleIndex(DiscountsPurchasesType.Chests));
        Assert.Equal(45, discounts.GetPrice(DiscountsPurchasesType.Boosters, 45));
        discounts.BeginAnew();
        Assert.Equal(80, player.Get<LootBoxUIMediator>().GetCost(new(LootBoxType.rare, 80)));
    }

    [Fact]
    public void Only_chests_that_cost_gems_count()
    {
        using var player = new Newcomer();
        var (shop, rare) = (player.Get<LootBoxUIMediator>(), new LootBoxPurchaseInfo(LootBoxType.rare, 80));
        player.Get<GameStats>().Get(RewardId.CurrencyGem).Add(1000);
        for (var i = 0; i < 4; i++)
            player.Get<DiscountsPurchasesService>().IncrementPurchasesCount(DiscountsPurchasesType.Chests);

        shop.Offer(new(LootBoxType.common)).Detach();
        player.Tap(player.WaitFor<ManagerChestOpenFreeScreen>().FreeButton);
        player.OpenChests();
        Assert.Equal(80, shop.GetCost(rare));

        shop.Offer(rare).Detach();
        player.Tap(player.WaitFor<ManagerChestBuyScreen>().BuyButton);
        player.OpenChests();
        Assert.Equal(72, shop.GetCost(rare));
    }

    [Fact]
    public void The_banner_of_a_legendary_chest_follows_its_price()
    {
        using var player = new Newcomer();
        var banner = new Kit().LegendaryChestBanner();
        player.Get<MUI>().Overlay.Add(banner);
        banner.Show(new(LootBoxType.mafia_legendary, TimeSpan.FromHours(31), 7, 10));
        var buy = banner.Node.All<KitButton>().Single(button => button.Node.Name == "price");
        Assert.Equal("600", buy.Text);

        for (var i = 0; i < 5; i++)
            player.Get<DiscountsPurchasesService>().IncrementPurchasesCount(DiscountsPurchasesType.Chests);
        player.Game.Play(2);
        Assert.Equal("540", buy.Text);
    }
}
