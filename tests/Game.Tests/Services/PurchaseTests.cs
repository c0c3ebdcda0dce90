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
            Assert.True(shop.Purchases.IsPurchaseInProgress(TestShop.Gems100));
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

    /// <summary>The game is killed when the goods are saved, but the store hasn't been told yet.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(-30)]
    [InlineData(-9000)]
    public void A_late_payment_is_handed_over_once_wherever_the_clock_goes(int seconds)
    {
        var store = new CrashingDisk();
        using (var shop = new TestShop(_save, store))
        {
            shop.Buy(TestCard.Slow);
            shop.Play(120);
        }
        var unconfirmed = store.States.First(state => $"{state["Receipts"]}".Contains("_productId"));
        var paid = new DateTimeOffset(2030, 1, 1, 12, 1, 1, TimeSpan.Zero);
        for (var start = 0; start < 2; start++)
            using (var shop = new TestShop(_save, new CrashingDisk(unconfirmed), time: new SimulatedTime(paid.AddSeconds(seconds))))
            {
                shop.Play(start * 90);
                Assert.Equal(TestShop.InProduct, shop.Gems);
            }
    }

    /// <summary>Both cost the same, so the store knows only one product.</summary>
    [Fact]
    public void Two_late_payments_at_one_price_bring_what_was_chosen_after_both_offers_have_ended()
    {
        Deal hammers = Offer("tools", RewardId.CurrencyHammer, 30), gems = Offer("jewels", RewardId.CurrencyGem, 700);
        using (var shop = new TestShop(_save, _store, seller: new Seller()))
        {
            Assert.Equal(PurchaseResult.Pending, shop.Buy(TestCard.Slow, hammers));
            Assert.Equal(PurchaseResult.Pending, shop.Buy(TestCard.Slow, gems));
            Assert.Equal(PurchaseResult.Unavailable, shop.Buy(null, gems));
        }
        using (var shop = new TestShop(_save, _store))
        {
            shop.Play(120);
            Assert.Equal((700, 30), (shop.Gems, shop.Get(RewardId.CurrencyHammer)));
        }

        foreach (var busy in new Seller[] { new() { IsBusy = true }, new() { IsBroken = true } })
            using (var shop = new TestShop(_save, _store, seller: busy))
                Assert.Empty(busy.Sold);
        foreach (var expected in new[] { "tools jewels", "" })
        {
            var seller = new Seller();
            using var shop = new TestShop(_save, _store, seller: seller);
            Assert.Equal((expected, 700), (string.Join(' ', seller.Sold), shop.Gems));
        }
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
        List<(IReadOnlyDictionary<string, object>? Save, IReadOnlyDictionary<string, object>? Store)> moments = [];
        save.Saved += Note;
        store.Saved += Note;
        using (var shop = new TestShop(save, store, time: new CrashingDisk.Time()))
        {
            shop.Buy(TestCard.Good);
            shop.Play(4);
            shop.Buy(TestCard.Good, Offer("jewels", RewardId.CurrencyGem, TestShop.InProduct));
        }
        Assert.Equal(2, moments.Max(moment => Receipts(new(moment.Store))));
        foreach (var moment in moments)
            // Also when the clock has been set back since.
            foreach (var hour in new[] { 12, 3 })
            {
                CrashingDisk lastSave = new(moment.Save), lastStore = new(moment.Store);
                using var shop = new TestShop(lastSave, lastStore, time: new SimulatedTime(new(2030, 1, 1, hour, 0, 0, TimeSpan.Zero)));
                Assert.Equal(Receipts(lastStore) * TestShop.InProduct, shop.Gems);
                Assert.Empty(shop.Store.Unconfirmed);
            }

        void Note() => moments.Add((save.States.LastOrDefault(), store.States.LastOrDefault()));
    }

    /// <summary>The store mustn't hear that a purchase was delivered before it is saved.</summary>
    [Fact]
    public async Task What_was_bought_while_the_disk_was_full_comes_when_there_is_room()
    {
        var disk = new SmallDisk();
        using (var shop = new TestShop(disk, _store))
        {
            var purchase = shop.Purchases.BuyProductAsync(TestShop.Gems100);
            shop.Play(.3);
            disk.CopyTo(_save);
            disk.IsFull = true;
            TestShop.Answer(TestCard.Good);
            shop.Play(.3);
            Assert.Equal(PurchaseResult.Bought, await purchase);
        }
        using (var shop = new TestShop(_save, _store))
            Assert.Equal(TestShop.InProduct, shop.Gems);
    }

    sealed class SmallDisk : MemoryStore
    {
        public bool IsFull { get; set; }
        public override bool Save() => !IsFull && base.Save();
    }

    static Deal Offer(string name, RewardId currency, int amount) =>
        new("offer_499", "test") { Seller = nameof(Seller), Offer = name, Rewards = [new(currency, RewardType.Currency, amount)] };

    static int Receipts(CrashingDisk store) => store.GetString("Receipts").Split("_productId").Length - 1;

    sealed class Seller : ISeller
    {
        public List<string> Sold { get; } = [];
        public bool IsBusy { get; init; }
        public bool IsBroken { get; init; }
        public string Name => nameof(Seller);

        public bool OnSold(Purchase purchase)
        {
            if (IsBroken)
                throw new InvalidOperationException("the offer broke");
            if (!IsBusy)
                Sold.Add(purchase.Deal.Offer);
            return !IsBusy;
        }
    }
}
