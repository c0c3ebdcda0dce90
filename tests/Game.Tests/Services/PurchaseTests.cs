using Engine;
using LiveOps;

namespace Game.Tests;

public sealed class PurchaseTests
{
    readonly MemoryStore _save = new(), _store = new();

    [Fact]
    public void Goods_follow_the_money_and_nothing_else()
    {
        using var shop = new TestShop(_save, _store);
        Assert.Equal(PurchaseResult.Cancelled, shop.Buy(null));
        Assert.Equal(PurchaseResult.Refused, shop.Buy(TestCard.Empty));
        Assert.Equal(0, shop.Gems);

        Assert.Equal(PurchaseResult.Bought, shop.Buy(TestCard.Good));
        Assert.Equal(PurchaseResult.Bought, shop.Buy(TestCard.Good));
        shop.Play(4);
        Assert.Equal(2 * TestShop.InProduct, shop.Gems);
    }

    [Fact]
    public void A_late_payment_finds_the_player_after_a_restart()
    {
        using (var shop = new TestShop(_save, _store))
        {
            Assert.Equal(PurchaseResult.Pending, shop.Buy(TestCard.Slow));
            Assert.True(shop.Purchases.IsPurchaseInProgress(TestShop.Product));
        }
        using (var shop = new TestShop(_save, _store))
        {
            Assert.Equal(0, shop.Gems);
            shop.Play(120);
            Assert.Equal(TestShop.InProduct, shop.Gems);
        }
        using (var shop = new TestShop(_save, _store))
            Assert.Equal(TestShop.InProduct, shop.Gems);
    }

    [Fact]
    public void What_was_paid_for_outside_of_levels_waits_for_one()
    {
        using (var shop = new TestShop(_save, _store, isWithinLevel: false))
            Assert.Equal(PurchaseResult.Bought, shop.Buy(TestCard.Good));
        using (var shop = new TestShop(_save, _store))
            Assert.Equal(TestShop.InProduct, shop.Gems);
    }

    [Fact]
    public void Killed_at_any_moment_the_game_hands_over_each_purchase_once()
    {
        CrashingDisk save = new(), store = new();
        List<(CrashingDisk Save, CrashingDisk Store)> moments = [];
        save.Saved += Note;
        store.Saved += Note;
        using (var shop = new TestShop(save, store, time: new CrashingDisk.Time()))
        {
            shop.Buy(TestCard.Good);
            shop.Play(4);
            shop.Buy(TestCard.Good);
        }
        Assert.Equal(2, moments.Max(moment => Receipts(moment.Store)));
        foreach (var moment in moments)
            using (var shop = new TestShop(moment.Save, moment.Store))
            {
                Assert.Equal(Receipts(moment.Store) * TestShop.InProduct, shop.Gems);
                Assert.Empty(shop.Store.Unconfirmed);
            }

        void Note() => moments.Add((new(save.States.LastOrDefault()), new(store.States.LastOrDefault())));
    }

    static int Receipts(CrashingDisk store) => store.GetString("Receipts").Split("_productId").Length - 1;
}
