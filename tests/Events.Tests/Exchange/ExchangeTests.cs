using static Game.Tests.OwnBackend;

namespace Events.Tests;

public sealed class ExchangeTests
{
    const string Gems = "bbq_gems", Chest = "bbq_common_chest";

    [Fact]
    public void Nothing_leaves_the_exchange_unpaid_and_a_new_run_finds_it_as_new()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Stall());
        for (var run = 0; run < 2; run++)
        {
            player.Begin(Stall.Kind);
            var gems = Purse().Gems;
            Assert.Equal((3, GoodState.Locked), (Find(Gems).Left, Find(Chest).State));
            Assert.Null(Exchange().Buy(Gems));
            Exchange().Coins.Add(19);
            foreach (var left in new[] { 2, 1, 0 })
            {
                Assert.NotNull(Exchange().Buy(Gems));
                player.Game.Play(3);
                Assert.Equal((left, gems + 5 * (3 - left), 1 + 6 * left), (Find(Gems).Left, Purse().Gems, Purse().Coins));
            }
            Exchange().Coins.Add(30);
            Assert.Null(Exchange().Buy(Gems));
            Assert.Null(Exchange().Buy(Chest));
            Assert.NotNull(Exchange().TakeOneMore(Gems));
            Assert.Null(Exchange().TakeOneMore(Gems));
            Assert.NotNull(Exchange().Swap());
            player.Game.Play(3);
            Assert.Equal((gems + 20 - 15, 41), Purse());

            player.Pass(TimeSpan.FromSeconds(Exchange().Event.SecondsLeft.CurrentValue));
            Play(player.Game, 3);
            Assert.Null(Exchange().Buy("bbq_hammers"));
            Exchange().IsLastChance = true;
            Assert.NotNull(Exchange().Buy("bbq_hammers"));
            Exchange().IsLastChance = false;
        }

        Exchange Exchange() => player.Get<Exchange>();
        ExchangeGood Find(string id) => Exchange().Goods.Single(good => good.Id == id);
        (int Gems, int Coins) Purse() => (player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount, Exchange().Coins.CurrentAmount);
    }

    /// <summary>Others can have one more for a commercial, as long as they stay.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Who_watches_no_commercials_or_has_left_finds_nothing_where_the_last_one_was(bool isVip)
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Stall { IsForVip = isVip });
        player.Begin(Stall.Kind);
        player.Get<Exchange>().Coins.Add(30);
        player.Ui.GetWindow<ExchangeWindow>().Open(player.Get<Exchange>());
        player.Get<Exchange>().Buy(Exchange.First)!.Detach();
        while (player.Get<Exchange>().Buy(Gems) is not null)
            player.Game.Play(3);
        Assert.Equal((12, isVip ? GoodState.Gone : GoodState.OneMore), (player.Get<Exchange>().Coins.CurrentAmount, Find()));
        player.WaitFor<ExchangeWindow>().CloseByFade();
        player.Game.Play(1);
        Assert.Equal(GoodState.Gone, Find());

        // The present is like all other goods.
        GoodState Find() => player.Get<Exchange>().Goods.Where(good => good.Id is Gems or Exchange.First).Select(good => good.State).Distinct().Single();
    }

    [Fact]
    public void Who_watches_no_commercials_gets_no_less_than_others_with_their_one_more() =>
        Assert.All(BalanceDocument.Read<RemoteLteSoftShopConfig>("bbq_season_shop", "", (_, _) => { }).SoftShopConfigs, good =>
            Assert.True(AmountOf(good.RewardForBigBoss) * good.AvailableAmount >= AmountOf(good.Reward) * good.AvailableAmount + AmountOf(good.RewardForAd), good.UniqueID));

    /// <summary>Elsewhere, collectors of cars get gems in place of hammers. Here they pay for them, and get car parts, which are worth more.</summary>
    [Theory]
    [InlineData(CollectionKind.Cards, RewardId.CurrencyHammer, 3)]
    [InlineData(CollectionKind.Cars, RewardId.CurrencyAutoparkParts, 20)]
    public void The_salesman_knows_who_has_no_workshop(CollectionKind kind, RewardId currency, int amount)
    {
        var save = Newcomer.SaveOn(2);
        save.SetInt(PrefKeys.AutoparkVariant, (int)kind);
        using var backend = new OwnBackend();
        using var player = backend.Open(save, new Stall());
        player.Begin(Stall.Kind);
        player.Get<Exchange>().Coins.Add(30);
        var before = Held();
        Assert.Equal(currency, player.Get<Exchange>().Goods.Single(good => good.Id == "bbq_hammers").Reward.ID);
        Assert.NotNull(player.Get<Exchange>().Buy("bbq_hammers"));
        player.Game.Play(3);
        Assert.Equal(amount, Held() - before);

        int Held() => player.Get<GameStats>().Get(currency).CurrentAmount;
    }

    [Fact]
    public void A_locked_pocket_says_what_opens_it()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Stall());
        player.Begin(Stall.Kind);
        player.Ui.GetWindow<ExchangeWindow>().Open(player.Get<Exchange>());
        player.WaitFor<ExchangeWindow>().Node.All<TipButton>(includeInactive: false).First().Click();
        Assert.Equal("Opens after mine 4", player.Tip);
    }

    [Fact]
    public void Commercials_pay_three_times_a_day_five_minutes_apart()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2), new Stall());
        for (var day = 0; day < 3; day++)
        {
            foreach (var gift in new[] { 3, 5, 7 })
            {
                Assert.Equal((gift, TimeSpan.Zero), (player.Get<Exchange>().NextGift, player.Get<Exchange>().UntilNextGift));
                Assert.NotNull(player.Get<Exchange>().TakeGift());
                Assert.Null(player.Get<Exchange>().TakeGift());
                player.Game.Play(3);
                player.Reload();
                player.Pass(TimeSpan.FromMinutes(5));
            }
            Assert.Equal(15 * (day + 1), player.Get<Exchange>().Coins.CurrentAmount);
            Assert.Null(player.Get<Exchange>().TakeGift());
            player.Pass(player.Get<Exchange>().UntilNextGift);
        }
    }

    [Fact]
    public void Coins_for_a_commercial_count_as_offered_each_time_that_they_can_be_had()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Stall());
        player.Begin(Stall.Kind);
        player.Ui.GetWindow<ExchangeWindow>().Open(player.Get<Exchange>());
        player.WaitFor<ExchangeWindow>();
        player.Get<Exchange>().TakeGift();
        player.Game.Play(3);
        Assert.Equal(1, Offered());
        player.Pass(TimeSpan.FromMinutes(5));
        player.Game.Play(3);
        Assert.Equal(2, Offered());

        static int Offered() => PrefsManager.GetInt(PrefKeys.GetAdsDataViewData($"{AdViewType.HybridExchangeShop}"));
    }

    /// <summary>
    /// The cheapest goods come first. The present has the place of some, and whoever takes it can't buy them any more. In the next run the server has
    /// switched off the trade, and gems and commercials still bring coins.
    /// </summary>
    [Fact]
    public void A_server_decides_what_is_sold_and_in_which_runs()
    {
        const string gems = """ "_rewardData":{"Par0":"CurrencyGem","Par1":"Currency","Par2":"5"},"_rvRewardData":{"Par0":"CurrencyGem","Par1":"Currency","Par2":"5"} """;
        var server = new RemoteServer();
        server.Values["gold_rush_shop"] = $$"""
            {"_version":9,"_swapPrice":15,"_keepConfigOrder":false,"_explicitTutorial":true,"_tutorialReplaces":"a","_softShopConfigs":[
            {{{gems}},"_price":30,"_uniqueID":"c"},{{{gems}},"_price":10,"_limitedAmount":true,"_availableAmount":2,"_uniqueID":"a"},
            {{{gems}},"_price":20,"_haveRequiredLevel":true,"_requiredLevel":9,"_uniqueID":"b"},{{{gems}},"_limitedAmount":true,"_availableAmount":1,"_uniqueID":"{{Exchange.First}}"}]}
            """;
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Stall(), server);
        player.Begin(Stall.Kind);
        Assert.Equal($"{Exchange.First} b c", Goods());
        player.Get<Exchange>().Buy(Exchange.First)!.Detach();
        player.Game.Play(3);
        Assert.Equal($"{Exchange.First} a b c", Goods());
        Assert.Equal(GoodState.Gone, player.Get<Exchange>().Goods[1].State);

        Say(false);
        player.Pass(TimeSpan.FromSeconds(player.Begin(Stall.Kind).SecondsLeft.CurrentValue));
        Play(player.Game, 3);
        player.Begin(Stall.Kind);
        player.Get<Exchange>().Coins.Add(100);
        Assert.Null(player.Get<Exchange>().Buy("a"));
        Say(true);
        player.Begin(Stall.Kind);
        Assert.Null(player.Get<Exchange>().Buy("a"));
        Assert.Equal("", Goods());
        player.Get<GameStats>().Get(RewardId.CurrencyGem).SetAtLeast(15);
        Assert.NotNull(player.Get<Exchange>().Swap());
        player.Ui.GetWindow<ExchangeWindow>().Open(player.Get<Exchange>());
        Assert.True(player.WaitFor<ExchangeWindow>().Node.All<UIRewardedButton>().Last().Button.Interactable);

        string Goods() => string.Join(' ', player.Get<Exchange>().Goods.Select(good => good.Id));

        void Say(bool comes)
        {
            server.Values["soft_shop_enabled"] = comes;
            player.Get<MRemoteConfig>().RefreshAsync();
            player.Reload();
        }
    }

    /// <summary>Two of A are sold from level 3 on, B from level 8 on, C from the start, and D without limit from level 3 on.</summary>
    [Fact]
    public void After_each_ten_levels_the_shelves_are_full_again_and_keep_what_was_on_sale()
    {
        using var runtime = new Runtime();
        PrefsManager.Open(new MemoryStore(), runtime.Clock);
        const string reward = """ "_rewardData":{"Par0":"CurrencyGem","Par1":"Currency","Par2":"5"} """, gems = reward + ",\"_limitedAmount\":true";
        var terms = BalanceDocument.Read<RemoteLteSoftShopConfig>($$"""
            {"_swapPrice":15,"_softShopConfigs":[
                {"_uniqueID":"A",{{gems}},"_availableAmount":2,"_haveRequiredLevel":true,"_requiredLevel":3},
                {"_uniqueID":"B",{{gems}},"_availableAmount":1,"_haveRequiredLevel":true,"_requiredLevel":8},
                {"_uniqueID":"C",{{gems}},"_availableAmount":1},
                {"_uniqueID":"D",{{reward}},"_haveRequiredLevel":true,"_requiredLevel":3}], "_resetCycle":10}
            """, (document, report) => document.Check(report));
        var (a, b) = (terms.SoftShopConfigs[0], terms.SoftShopConfigs[1]);

        At(5).Take(a);
        Assert.Equal(["0+1 from 3", "0+1 from 8", "0+1 from 0", "0+1 from 3"], Shelves(9));
        Assert.Equal(["1+2 from 13", "1+1 from 18", "0+1 from 0", "0+1 from 3"], Shelves(10));
        At(12).Take(a);
        Assert.Equal(["0+2 from 13", "1+1 from 18", "0+1 from 0", "0+1 from 3"], Shelves(15));
        At(15).Take(a);
        At(15).Take(b);
        Assert.Equal(["1+2 from 23", "1+1 from 28", "0+1 from 0", "0+1 from 3"], Shelves(20));

        ExchangeShelves At(int level)
        {
            var shelves = new ExchangeShelves(PrefKeys.GoldRushSoftShopSavesKey, terms);
            shelves.StockUp(level);
            return shelves;
        }

        IEnumerable<string> Shelves(int level) =>
            terms.SoftShopConfigs.Select(good => $"{At(level).GetOld(good)}+{At(level).GetNew(good)} from {At(level).GetLevel(good)}");
    }

    static int AmountOf(RewardData reward) => int.Parse(reward.Par2);
}
