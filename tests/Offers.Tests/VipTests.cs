using LiveOps;
using static Game.RewardId;

namespace Offers.Tests;

public class VipTests
{
    [Theory]
    [InlineData(1, 2.25, 5, 1, 3, 1, 5, 5, 3, "gifts investor")]
    [InlineData(2, 2.5, 8, 1.5, 5, 1, 8, 8, 4, "gifts investor income")]
    [InlineData(3, 3, 10, 2, 6, 2, 10, 10, 5, "gifts investor income star")]
    public void Each_tier_makes_the_game_kinder_for_good(
        int tier, float doubled, int star, double quest, int levelUp, int chests, int challenge, int gift, int attempts, string withoutCommercials)
    {
        var (before, after) = (Measure(0), Measure(tier));
        Assert.Equal((2, 5, 3, 1, 5, 5, 3, ""), (before.Doubled, before.Star, before.LevelUp, before.Chests, before.Challenge, before.Gift, before.Attempts, before.Free));
        Assert.Equal((doubled, star, (int)(before.Quest * quest), levelUp, chests, challenge, gift, attempts, withoutCommercials),
            (after.Doubled, after.Star, after.Quest, after.LevelUp, after.Chests, after.Challenge, after.Gift, after.Attempts, after.Free));
    }

    /// <summary>The first tiers raised the income of the whole road, and what the investor and a night pay.</summary>
    [Theory]
    [InlineData(0, 3, 1, 1)]
    [InlineData(2, 2, 1.2, 1.8)]
    [InlineData(2, 3, 1.2, 1.8)]
    public void Whoever_was_sold_a_raise_of_all_income_keeps_it(int first, int tier, double road, double gifts)
    {
        var (others, owner) = (Earn(0, 0), Earn(first, tier));
        Assert.Equal([road, gifts, gifts], owner.Zip(others, (his, theirs) => Math.Round(his / theirs, 2)));

        static double[] Earn(int first, int tier)
        {
            var save = Newcomer.SaveOn(2);
            save.SetInt(VipKeys.BigBossBonusTier, first);
            using (var shopper = new Newcomer(save))
                shopper.Get<BigBossController>().ApplyBonus(tier);
            using var player = new Newcomer(save);
            var station = player.Level.Stations.Keys.First();
            player.Level.SetStationLevel(station, 40);
            player.Level.AddEmployee(station, 0);
            var (income, investor) = (player.Get<MIncome>().GetIncomePerSecond().GetValue(), player.Get<SInvestor>().Reward.GetValue());
            player.GoAway(1);
            player.Game.Play(.1);
            return [income, investor, player.Get<OfflineEarning>().GetOffer()!.Money.GetValue()];
        }
    }

    [Fact]
    public void A_chest_that_waits_for_the_level_up_is_worth_no_more_than_one_that_is_tapped()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        player.Get<BigBossController>().ApplyBonus(3);
        player.Business(0).Unlock();
        IExtraRewards chests = player.Get<SStationChest>();
        Assert.Equal(1, chests.GetRewards(RewardSource.LevelUp).Single().GetIntAmount());
    }

    /// <summary>The second tier brings half as much again. In place of cards for the vault, gems are given.</summary>
    [Theory]
    [InlineData(VaultCardRandomEpic, RewardType.VaultCard, 1, "53")]
    [InlineData(AutoparkChest, RewardType.AutoparkCar, 3, "x4")]
    public void A_car_collectors_card_says_what_the_tier_makes_of_it(RewardId id, RewardType type, int amount, string text)
    {
        using var player = new Newcomer(Newcomer.SaveOn(6));
        player.Get<CollectionChoice>().Decide(CollectionKind.Cars);
        player.Get<BigBossController>().ApplyBonus(2);
        var reward = new Game.Reward(id, type, amount, RewardSource.DailyChallengeMilestone);
        Assert.Equal(text, RewardLooks.Of(reward).GetAmountText(reward));
    }

    [Fact]
    public void A_tier_is_bought_once_replaces_the_shorter_ones_and_follows_its_owner_to_another_machine()
    {
        var customer = new Customer();
        using (var player = customer.Open())
        {
            var window = Open(player);
            foreach (var (card, tier) in new (TestCard?, int)[] { (null, 0), (TestCard.Empty, 0), (TestCard.Good, 2) })
            {
                Customer.Buy(player, window.ButtonOf(2), card);
                Assert.Equal(tier, player.Get<BigBossController>().PurchasedTier.CurrentValue);
            }
            Assert.Equal(2, PrefsManager.GetInt(VipKeys.VipManagerUnlocked));
            Assert.Equal((false, false, true), (window.ButtonOf(1).IsRunning, window.ButtonOf(2).IsRunning, window.ButtonOf(3).IsRunning));
        }
        using (var player = customer.Open())
        {
            Assert.Null(player.Get<IPerks>().Find(BigBossPerkKind.IncomeMultiplier));
            Assert.True(player.Get<MIAPManager>().RestorePurchases());
            player.Game.Play(1);
            Assert.Equal(2.5f, player.Get<IPerks>().Find(BigBossPerkKind.IncomeMultiplier));
            Assert.Equal(60, player.Game.Level!.All<IInvestorBonus>().Min(bonus => bonus.AppearDelay));
        }
    }

    [Fact]
    public void A_tier_whose_payment_comes_after_a_longer_one_brings_gems_for_its_price_once()
    {
        var customer = new Customer();
        using (var player = customer.Open(SaveWithoutGifts()))
        {
            var window = Open(player);
            Customer.Buy(player, window.ButtonOf(1), TestCard.Slow);
            Customer.Buy(player, window.ButtonOf(2));
            Assert.Equal((2, 0), State(player));
            player.Game.Play(70);
            Assert.Equal((2, 550), State(player));
        }
        using (var player = customer.Open(SaveWithoutGifts()))
        {
            player.Get<MIAPManager>().RestorePurchases();
            player.Game.Play(2);
            Assert.Equal((2, 0), State(player));
        }

        static (int, int) State(Newcomer player) => (player.Get<BigBossController>().PurchasedTier.CurrentValue, Customer.Get(player, CurrencyGem));

        static MemoryStore SaveWithoutGifts()
        {
            var save = Newcomer.SaveOn(2);
            save.SetInt(PurchaseBonusKeys.Given, 2);
            return save;
        }
    }

    [Fact]
    public void Quests_of_a_level_that_ask_for_commercials_ask_VIPs_for_fewer()
    {
        using var player = new Newcomer(Newcomer.SaveOn(3));
        player.Serve(("core_level_balance_0_3", """
            {"_levelQuests": [{"Pref": "ads", "Type": 24, "Value": 5, "BigBossValue": 1}], "_levelQuestsRewards": [{"Par0": "CurrencyGem", "Par1": "Currency", "Par2": "1"}]}
            """));
        player.Get<BigBossController>().ApplyBonus(3);
        var panel = player.Ui.GetWindow<GameScreen>().LevelQuestViewContainer.GetActivePanel()!;
        Assert.Contains("Take a gift from a sponsor", panel.Node.All<Label>().Select(label => label.Text));
    }

    /// <summary>In the cellar, everybody has a use for tickets.</summary>
    [Theory]
    [InlineData(0, "Watch 3 commercials")]
    [InlineData(1, "Watch 3 commercials")]
    [InlineData(3, "Take 3 gifts from a sponsor")]
    public void Everybody_is_sold_tickets_and_asked_for_what_his_tier_leaves_to_do(int tier, string job)
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        player.Get<BigBossController>().ApplyBonus(tier);
        player.Get<RewardService>().ApplyRewardImmediate(new(CurrencyAdTicket, RewardType.Currency, 2));
        Assert.Equal(2, player.Get<GameStats>().Get(CurrencyAdTicket).CurrentAmount);
        player.Game.Play(1);
        var plus = player.Ui.GetWindow<GameScreen>().Node.All<CurrencyPanel>().Single(purse => purse.Icon == Icon.Ticket).Plus!.Node.ActiveSelf;
        player.Get<IShop>().Show(ShopPlace.Tickets);
        var shop = player.WaitFor<ShopScreen>();
        var shelves = new[] { "tickets", "season_ticket", "season_ticket_vip" }.Where(name => shop.Node.Find(name) is { IsActive: true });
        Assert.Equal("tickets, season_ticket, season_ticket_vip, plus", string.Join(", ", plus ? shelves.Append("plus") : shelves));
        Assert.Equal(job, Quest.Create(new("job", QuestUniqueType.watch_ad, 3, new(CurrencyGem, RewardType.Currency, 1)), player.Get<QuestData>()).Description);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, 2)]
    [InlineData(1, 2)]
    public void What_leads_to_a_gift_shows_what_the_gift_costs(int tier, int tickets)
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        player.Get<BigBossController>().ApplyBonus(tier);
        player.Get<GameStats>().Get(CurrencyAdTicket).Add(tickets);
        player.Get<ManagerFreeChestController>().RedeemFreeChest();
        player.Get<IShop>().Show(ShopPlace.Chests);
        player.WaitFor<ShopScreen>();
        var button = player.Open<ShopScreen>()!.Node.Find("chests")!.All<KitButton>().First(button => button.Text.EndsWith($"/{ManagerFreeChestController.MaxAdChestsAmount}"));
        Assert.Equal(tier > 0 ? Icon.Gift : tickets > 0 ? Icon.Ticket : Icon.Video, button.Node.All<Amount>().Single().Icon);
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(3, 5)]
    public void Whoever_watches_nothing_gets_the_larger_welcome_also_when_he_waves_it_away(int tier, int times)
    {
        var save = Newcomer.SaveOn(1);
        save.SetInt(VipKeys.BigBossBonusTier, tier);
        using var player = new Newcomer(save);
        var before = player.Level.Money.CurrentValue;
        player.Ui.ShowModeledWindowByFade<OfflineIncomePopup, OfflineIncomePopupModel>(new(1e9.AsSafeDouble(), 3600, 7200));
        player.WaitFor<OfflineIncomePopup>();
        player.Press(Key.Escape);
        Assert.Equal(times, (player.Level.Money.CurrentValue - before).GetValue() / 1e9, 2);
    }

    [Fact]
    public void The_minibar_is_emptied_once()
    {
        var (customer, save) = (new Customer(), Newcomer.SaveOn(2));
        save.SetInt(PurchaseBonusKeys.Given, 2);
        using (var player = customer.Open(save))
        {
            player.Ui.ShowWindowByFade<VipPackWindow>();
            Customer.Buy(player, player.WaitFor<VipPackWindow>().Price);
            player.Game.Play(3);
            Assert.Null(player.Open<VipPackWindow>());
        }
        using (var player = customer.Open(save))
            Assert.Equal((700, 1500, 4, false), (Customer.Get(player, CurrencyGem), Customer.Get(player, CurrencyBourbon),
                player.Get<ShopOfferController>().GetAmountInInventory(OfferMultiplierType.x3_20), player.Get<VipPack>().IsOnSale));
    }

    /// <summary>A server may lock it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_minibar_opens_as_the_third_chapter_begins(bool isOn)
    {
        using var player = new Newcomer();
        player.Serve(("use_vip_offer", isOn));
        var quests = player.Get<MLevelQuest>();
        for (var step = 0; step < 200 && quests.Chapters.CurrentChapterIndex < 2; step++)
        {
            if (quests.QuestPresenter.ShownQuests is [var quest, ..])
            {
                quest.ForceComplete();
                quests.QuestPresenter.Claim(quest);
            }
            player.Game.Play(.5);
        }
        player.OpenChests();
        player.Game.Play(10);
        Assert.Equal((2, isOn, isOn), (quests.Chapters.CurrentChapterIndex, player.Get<VipPack>().IsOnSale, player.Open<VipPackWindow>() is not null));
    }

    [Fact]
    public void A_server_may_limit_how_often_a_VIP_doubles_his_income()
    {
        using var player = new Newcomer();
        player.Serve(("double_income_limits", new { Times = 2, RefillSeconds = 3600, PauseSeconds = 60 }));
        Assert.Equal([true, true, true], Enumerable.Range(0, 3).Select(_ => TryAfter(0)));
        player.Get<BigBossController>().ApplyBonus(1);
        Assert.Equal([true, false, true, false, false, true, false, true, true],
            new[] { 0, .5, 1, 2, 30, 60, 2, 600, 2 }.Select(TryAfter));

        bool TryAfter(double minutes)
        {
            player.Pass(TimeSpan.FromMinutes(minutes));
            return player.Get<IncomeCooldownService>().TryConsume();
        }
    }

    [Fact]
    public void A_developer_takes_VIP_and_its_limits_away_and_gives_them_back()
    {
        using var player = new Newcomer();
        player.Serve(("double_income_limits", new { Times = 2, RefillSeconds = 3600, PauseSeconds = 60 }));
        var (menu, income) = (player.Game.Level!.All<IDebugPage>().OfType<VipDebugPage>().Single(), player.Get<IncomeCooldownService>());
        menu.Give(2);
        Assert.Equal((true, false, 1), (income.TryConsume(), income.TryConsume(), income.Left));
        menu.EndIncomePause();
        Assert.Equal((true, 0), (income.TryConsume(), income.Left));
        menu.ForgetIncomeLimit();
        Assert.Equal("2 times, next in 00:00:00", menu.GetIncomeLimit());
        menu.Take();
        Assert.Equal((null, "without a limit"), (player.Get<IPerks>().Find(BigBossPerkKind.IncomeMultiplier), menu.GetIncomeLimit()));
    }

    [Theory, InlineData(CollectionKind.Cards, true), InlineData(CollectionKind.Cars, false)]
    public void Only_a_collector_of_cards_is_promised_hammers(CollectionKind kind, bool isPromised)
    {
        using var player = new Newcomer();
        player.Get<CollectionChoice>().Decide(kind);
        var perks = player.Get<BigBossController>().Tiers[^1];
        Assert.Equal(isPromised, VipPerk.All.Any(perk => perk.Explain(perks, player.Get<CollectionChoice>()).Contains("hammers")));
    }

    static VipWindow Open(Newcomer player)
    {
        player.Ui.ShowWindowByFade<VipWindow>();
        return player.WaitFor<VipWindow>();
    }

    /// <summary>What a player gets on one level, with and without a tier.</summary>
    static (float Doubled, int Star, int Quest, int LevelUp, int Chests, int Challenge, int Gift, int Attempts, string Free)
        Measure(int tier)
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        player.Get<BigBossController>().ApplyBonus(tier);
        player.Get<IncomeBoostOffer>().GetOffer();
        var gifts = player.Get<ScaleRewardService>();
        var quest = player.Get<MLevelQuest>().Quests.Where(quest => quest.Reward.Type == RewardType.Currency).MaxBy(quest => quest.Reward.GetIntAmount())!;
        var balance = Customer.Get(player, quest.Reward.ID);
        player.Get<LevelQuestPayer>().Pay(quest, null);
        return (player.Get<MIncome>().IncomeMultiplier, player.Get<NewStarLevelEventController>().GetZoneScreenData(1).Multiplier, Customer.Get(player, quest.Reward.ID) - balance,
            new Game.Reward(CurrencyHammer, RewardType.Currency, 3, RewardSource.LevelCompletion).GetIntAmount(),
            new Game.Reward(ChestRare, RewardType.Chest, 1, RewardSource.LevelUp).GetIntAmount(),
            new Game.Reward(CurrencyGem, RewardType.Currency, 5, RewardSource.DailyChallengeMilestone).GetIntAmount(),
            gifts.GetModel(ScaleRewardsConfig.Gems).CurrentReward.GetIntAmount(), gifts.GetAttempts(ScaleRewardsConfig.Gems).Left,
            string.Join(' ', new[] { ("gifts", RewardedPlacement.BourbonAd), ("investor", RewardedPlacement.InvestorMoney), ("income", RewardedPlacement.IncomeOffer), ("star", RewardedPlacement.LevelUpX5) }
                .Where(ad => player.Get<MAds>().IsFree(ad.Item2)).Select(ad => ad.Item1)));
    }
}
