using Engine;

namespace Game.Tests;

public sealed class PurchaseTests : IDisposable
{
    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("marrowgate-");

    public void Dispose() => _folder.Delete(recursive: true);

    [Fact]
    public void Goods_follow_the_money_and_nothing_else()
    {
        using var shop = new TestShop(_folder.FullName);
        shop.EnterLevel();
        Assert.Equal(PurchaseResult.Cancelled, shop.Buy(null));
        Assert.Equal(PurchaseResult.Refused, shop.Buy(TestCard.Empty));
        Assert.Equal(0, TestShop.GemsOfPlayer);

        Assert.Equal(PurchaseResult.Bought, shop.Buy(TestCard.Good));
        Assert.Equal(PurchaseResult.Bought, shop.Buy(TestCard.Good));
        Assert.Equal(2 * TestShop.Gems, TestShop.GemsOfPlayer);
    }

    [Fact]
    public void A_late_payment_finds_the_player_after_a_restart()
    {
        using (var shop = new TestShop(_folder.FullName))
        {
            shop.EnterLevel();
            Assert.Equal(PurchaseResult.Pending, shop.Buy(TestCard.Slow));
            Assert.True(shop.Purchases.IsPurchaseInProgress(TestShop.Piggy));
        }
        using (var shop = new TestShop(_folder.FullName))
        {
            shop.EnterLevel();
            Assert.Equal(0, TestShop.GemsOfPlayer);
            shop.Play(120);
            Assert.Equal(TestShop.Gems, TestShop.GemsOfPlayer);
        }
        using (var shop = new TestShop(_folder.FullName))
        {
            shop.EnterLevel();
            Assert.Equal(TestShop.Gems, TestShop.GemsOfPlayer);
        }
    }

    /// <summary>A few rounds each time; MARROWGATE_KILLS=300 plays as many.</summary>
    [Fact]
    public void A_game_killed_at_any_moment_hands_over_each_purchase_once()
    {
        var random = new Random(1);
        for (var round = int.Parse(Environment.GetEnvironmentVariable("MARROWGATE_KILLS") ?? "6"); round > 0; round--)
        {
            var bought = PlayingProcess.RunAndKill(_folder.FullName, TimeSpan.FromMilliseconds(random.Next(150)), TestShop.Order);

            using var shop = new TestShop(_folder.FullName);
            shop.EnterLevel();
            Assert.InRange(shop.Receipts, bought, int.MaxValue);
            Assert.Equal(shop.Receipts * TestShop.Gems, TestShop.GemsOfPlayer);
        }
    }

    [Fact]
    public void A_store_that_misses_the_confirmation_gives_nothing_twice()
    {
        var obstacle = Path.Combine(_folder.FullName, "store.new");
        using (var shop = new TestShop(_folder.FullName))
        {
            shop.EnterLevel();
            shop.HandingOver += () => Directory.CreateDirectory(obstacle);
            shop.Buy(TestCard.Good);
            Assert.Single(shop.Store.Unconfirmed);
        }
        Directory.Delete(obstacle);
        using (var shop = new TestShop(_folder.FullName))
        {
            shop.EnterLevel();
            Assert.Empty(shop.Store.Unconfirmed);
            Assert.Equal(TestShop.Gems, TestShop.GemsOfPlayer);
        }
    }

    [Fact]
    public void What_was_paid_for_outside_of_levels_waits_for_one()
    {
        using var shop = new TestShop(_folder.FullName);
        Assert.Equal(PurchaseResult.Bought, shop.Buy(TestCard.Good));
        Assert.Equal(0, TestShop.GemsOfPlayer);
        shop.EnterLevel();
        Assert.Equal(TestShop.Gems, TestShop.GemsOfPlayer);
    }
}
