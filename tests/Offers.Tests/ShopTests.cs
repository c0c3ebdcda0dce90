namespace Offers.Tests;

public sealed class ShopTests
{
    [Fact]
    public void Nothing_is_sold_as_just_some_present()
    {
        using var player = new Newcomer();
        var sold = StoreProduct.All.Values.SelectMany(product => product.Rewards).Select(packed => packed.ToReward()).ToList();
        Assert.DoesNotContain(Icon.Gift, sold.Select(reward => RewardLooks.Of(reward).Icon));
        Assert.Superset(new HashSet<string> { "7 DAYS", "30 DAYS", "LONG", "LONGER", "STILL ARRIVING" },
            sold.Select(reward => RewardLooks.Of(reward).GetAmountText(reward)).ToHashSet());
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Every_product_can_be_bought_and_brings_what_its_shelf_says(bool isBoosted)
    {
        using var player = Customer();
        var shop = Enter(player);
        if (isBoosted)
        {
            player.Get<GemBooster>().AddAmount(1, "test");
            player.Get<GemBooster>().TryActivate();
        }
        foreach (var (id, currency, plain) in new[]
        {
            ("gems_100", RewardId.CurrencyGem, 100), ("gems_550", RewardId.CurrencyGem, 550), ("gems_1200", RewardId.CurrencyGem, 1200),
            ("gems_2600", RewardId.CurrencyGem, 2600), ("gems_7000", RewardId.CurrencyGem, 7000), ("gems_15000", RewardId.CurrencyGem, 15000),
            ("tickets_80", RewardId.CurrencyAdTicket, 80), ("tickets_220", RewardId.CurrencyAdTicket, 220), ("tickets_500", RewardId.CurrencyAdTicket, 500),
        })
        {
            var (before, amount) = (Purse(player, currency), isBoosted && currency == RewardId.CurrencyGem ? 2 * plain : plain);
            var price = player.Get<MIAPManager>().CheckForFetched(id)!.Price;
            var button = shop.Node.All<PurchaseButton>().Single(button => button.Button.Text == price && Amounts(button).Contains(amount));
            Tap(player, shop, button);
            TestShop.Answer(LiveOps.TestCard.Good);
            player.Game.Play(4);
            Assert.Equal(before + amount, Purse(player, currency));
        }

        static IEnumerable<int> Amounts(PurchaseButton button) =>
            (button.Node.All<Amount>().Any() ? button.Node : button.Node.Parent!).All<Label>()
                .Select(label => int.TryParse(label.Text.Replace(",", ""), out var amount) ? amount : 0);
    }

    [Fact]
    public void Every_price_in_gems_is_paid_once_and_brings_its_ware()
    {
        using var player = Customer();
        player.Get<GameStats>().Get(RewardId.CurrencyGem).SetAtLeast(5000);
        // At the next visit, the shelves are built anew.
        Enter(player);
        player.Close<ShopScreen>();
        player.Game.Play(40);
        var shop = Enter(player);
        foreach (var (price, currency, amount) in new[]
        {
            (20, RewardId.CurrencyBourbon, 120), (60, RewardId.CurrencyBourbon, 400), (150, RewardId.CurrencyBourbon, 1100),
            (20, RewardId.CurrencyHammer, 10), (60, RewardId.CurrencyHammer, 35), (150, RewardId.CurrencyHammer, 100),
        })
        {
            var (gems, before) = (Purse(player, RewardId.CurrencyGem), Purse(player, currency));
            var name = currency == RewardId.CurrencyBourbon ? "shop_bourbon" : "shop_hammers";
            Tap(player, shop, shop.Node.Find(name)!.All<KitButton>().Single(button => button.Text == $"{price}"));
            player.Game.Play(3);
            Assert.Equal((gems - price, before + amount), (Purse(player, RewardId.CurrencyGem), Purse(player, currency)));
        }
        foreach (var price in new[] { 15, 25, 45 })
        {
            var gems = Purse(player, RewardId.CurrencyGem);
            Tap(player, shop, shop.Node.Find("pit lane")!.All<KitButton>().Single(button => button.IsRunning && button.Text == $"{price}"));
            Assert.Equal(gems - price, Purse(player, RewardId.CurrencyGem));
        }
        Assert.Equal(2 * 2 * 3, player.Get<ShopOfferController>().Multiplier);

        foreach (var price in new[] { 80, 250, 600 })
        {
            var gems = Purse(player, RewardId.CurrencyGem);
            Tap(player, shop, shop.Node.Find("chests")!.All<KitButton>().Single(button => button.Text == $"{price}"));
            player.Tap(player.WaitFor<ManagerChestBuyScreen>().BuyButton);
            player.OpenChests();
            Assert.Equal(gems - price, Purse(player, RewardId.CurrencyGem));
        }
    }

    [Fact]
    public void A_shelf_that_is_put_up_anew_is_whole()
    {
        using var player = Customer();
        Assert.All(player.Game.Level!.All<IShopSection>(), section =>
        {
            section.Build(new()).Destroy();
            Assert.All(section.Build(new()).SelfAndDescendants(), part => Assert.True(part.Exists(), part.Name));
        });
    }

    /// <summary>Moves the clock by these hours, one after the other, and counts how often there are free gems.</summary>
    [Theory]
    [InlineData(new[] { 11 }, 1)]
    [InlineData(new[] { 12 }, 2)]
    [InlineData(new[] { 5, 5, 5 }, 2)]
    [InlineData(new[] { -9, 9 }, 1)]
    [InlineData(new[] { 24, -24, 24 }, 2)]
    public void Free_gems_come_every_twelve_hours_also_when_the_clock_was_set_back(int[] hours, int presents)
    {
        using var player = Customer();
        var (gems, free) = (Purse(player, RewardId.CurrencyGem), player.Get<FreeGems>());
        var shop = Enter(player);
        Take();
        foreach (var time in hours)
        {
            player.Pass(TimeSpan.FromHours(time));
            player.Game.Play(1.5);
            Take();
        }
        Assert.Equal(gems + presents * 8, Purse(player, RewardId.CurrencyGem));

        void Take()
        {
            player.Tap(player.Get<GemsSection>().TakeButton);
            player.Game.Play(3);
        }
    }

    [Fact]
    public void Whoever_lacks_gems_is_taken_to_them_and_comes_back_to_where_he_was()
    {
        using var player = Customer();
        player.Ui.ShowWindowByFade<ManagersScreen>();
        player.WaitFor<ManagersScreen>();
        player.Get<GameStats>().Get(RewardId.CurrencyGem).Nullify();
        player.Get<LootBoxUIMediator>().Offer(new(LootBoxType.rare, 80)).Detach();
        player.Tap(player.WaitFor<ManagerChestBuyScreen>().BuyButton);
        Assert.True(player.WaitFor<ShopScreen>().List.IsVisible(player.Get<GemsSection>().TakeButton.Rect));
        player.Close<ShopScreen>();
        player.Game.Play(1);
        Assert.NotNull(player.Open<ManagersScreen>());
        player.Tap(player.Open<ManagerChestBuyScreen>()!.BuyButton);
        player.WaitFor<ShopScreen>();
        player.Tap("highway".Localized());
        player.Game.Play(1);
        Assert.Null(player.Open<ManagersScreen>());
    }

    [Fact]
    public void Whoever_misses_a_manager_is_taken_to_the_chests()
    {
        using var player = Customer();
        player.Ui.ShowWindowByFade<ManagersScreen>();
        player.Tap(player.WaitFor<ManagersScreen>().Node.All<ManagerUINotFoundCard>(includeInactive: false).First(card => card.Config.Rarity == ManagerRarity.Rare));
        player.Tap("CHESTS");
        Assert.True(player.WaitFor<ShopScreen>().List.IsVisible(player.Get<ChestsSection>().FreeButton.Rect));
        player.Close<ShopScreen>();
        player.Game.Play(1);
        Assert.Equal(typeof(ManagersScreen), player.Ui.OpenedWindows[^1].GetType());
    }

    [Fact]
    public void From_a_chest_that_was_too_dear_the_way_leads_by_the_shop_to_the_upgrades()
    {
        using var player = Customer();
        using var log = new ErrorLog();
        player.Ui.ShowWindowByFade<ManagersScreen>();
        player.WaitFor<ManagersScreen>();
        player.Get<GameStats>().Get(RewardId.CurrencyGem).Nullify();
        player.Get<LootBoxUIMediator>().Offer(new(LootBoxType.rare, 80)).Detach();
        player.Tap(player.WaitFor<ManagerChestBuyScreen>().BuyButton);
        player.WaitFor<ShopScreen>();
        player.Tap("UPGRADES");
        player.Game.Play(3);
        Assert.IsType<LevelUpgradeScreen>(player.Ui.OpenedWindows[^1]);
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void The_plus_beside_the_gems_leads_to_the_shop_but_not_while_something_takes_the_whole_screen()
    {
        var log = new Log();
        using var player = new Newcomer(Newcomer.SaveOn(1), log);
        player.Game.Play(2);
        var plus = player.Ui.GetWindow<GameScreen>().Node.All<CurrencyPanel>().Single(purse => purse.Icon == Icon.Gem).Plus!;
        player.Get<QueuedEventsController>().AddEvent(new(Urgency.Star, token => Wait.Seconds(3, token)));
        player.Tap(plus.Node);
        Assert.Null(player.Open<ShopScreen>());
        player.Game.Play(3);

        player.Tap(plus.Node);
        player.Close<ShopScreen>();
        player.Game.Play(1);
        player.Tap("SHOP");
        Assert.Equal(["gems_panel", "Shop"], log.Opened.TakeLast(2));
    }

    [Fact]
    public void The_next_booster_of_a_kind_waits_until_the_last_one_is_empty()
    {
        using var player = Customer();
        var boosters = player.Get<ShopOfferController>();
        boosters.AddOffer(OfferMultiplierType.x2_10, 2, ("gift", "test"));
        player.Get<IShop>().Show(ShopPlace.Boosters);
        player.WaitFor<ShopScreen>();
        player.Game.Play(1);
        var use = player.Get<BoostersSection>().UseButtonOf(OfferMultiplierType.x2_10)!;
        player.Tap(use);
        player.Game.Play(1);
        Assert.Equal((true, false), (boosters.IsOfferActive(OfferMultiplierType.x2_10), use.IsActive));
        player.Pass(TimeSpan.FromMinutes(10));
        player.Game.Play(1);
        Assert.Equal((false, true), (boosters.IsOfferActive(OfferMultiplierType.x2_10), use.IsActive));
    }

    /// <summary>The shop opens at the free chest. In a window that stands, the shelf's buttons are still seen above it.</summary>
    [Theory]
    [InlineData(1600, 900, ShopPlace.Offers, 2)]
    [InlineData(1600, 900, ShopPlace.Gems, 2)]
    [InlineData(720, 1280, ShopPlace.Offers, 0)]
    public void Boosters_are_news_until_the_player_has_come_to_their_shelf(int width, int height, ShopPlace entrance, int unseen)
    {
        using var player = Customer();
        var boosters = player.Get<ShopOfferController>();
        boosters.AddOffer(OfferMultiplierType.x2_10, 2, ("gift", "test"));
        player.Game.Runtime.Screen.Resize(width, height);
        player.Get<IShop>().Show(entrance);
        var shop = player.WaitFor<ShopScreen>();
        player.Game.Play(1);
        Assert.Equal(unseen, boosters.Unseen);
        shop.List.Center(shop.Node.Find("pit lane")!.Rect);
        player.Game.Play(1);
        Assert.Equal(0, boosters.Unseen);
        // At the next start, they call again, as long as none runs.
        player.Reload();
        boosters = player.Get<ShopOfferController>();
        Assert.Equal(2, boosters.Unseen);
        boosters.ActivateOffer(OfferMultiplierType.x2_10);
        Assert.Equal(0, boosters.Unseen);
    }

    /// <summary>The player has had some gems, and spent them.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(9999, false)]
    public void Nobody_is_taken_to_the_shop_for_an_upgrade_who_never_had_the_gems_for_one(int hadOnce, bool isLocked)
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        var gems = player.Get<GameStats>().Get(RewardId.CurrencyGem);
        gems.SetAtLeast(hadOnce);
        gems.Nullify();
        Assert.Equal(isLocked, player.Get<GemOfferLocker>().IsGemOfferLocked);
    }

    [Fact]
    public void Offers_in_the_window_are_turned_by_their_arrows_and_dots()
    {
        using var player = Customer();
        foreach (var gate in new[] { "vip", "gem-pass" })
            player.Get<FeatureGates>().Of(gate).Open();
        var shop = Enter(player);
        player.Game.Play(2);
        var carousel = shop.Node.All<Carousel>().First();
        var (view, arrows) = (carousel.Node.Require<ScrollView>(), shop.Node.Find("arrows")!);
        var dots = arrows.Parent!.Children[^2].All<Button>().ToArray();
        Assert.Equal(0, After(dots[0]), 3);
        Assert.Equal(1f / (dots.Length - 1), After(arrows.All<KitButton>(includeInactive: false).Single()), 3);
        Assert.Equal(0, After(arrows.All<KitButton>().First()), 3);
        Assert.Equal(1, After(dots[^1]), 3);

        // A slow machine shows five pictures a second.
        arrows.All<KitButton>().First().Click();
        for (var frame = 0; frame < 5; frame++)
            player.Game.Runtime.Step(.2);
        Assert.Equal(1 - 1f / (dots.Length - 1), view.Position.X, 3);

        float After(Button tapped)
        {
            Tap(player, shop, tapped);
            player.Game.Play(1);
            return view.Position.X;
        }
    }

    /// <summary>The player looks at the last one then, and still does so afterwards.</summary>
    [Fact]
    public void An_offer_that_ends_while_the_shop_is_open_leaves_its_window()
    {
        using var player = Customer();
        foreach (var gate in new[] { "vip", "gem-pass" })
            player.Get<FeatureGates>().Of(gate).Open();
        var offer = player.Get<OfferTurns>().All.Single(offer => offer.Name == "workshop_offer");
        offer.Begin();
        var shop = Enter(player);
        player.Game.Play(2);
        var view = shop.Node.All<Carousel>().First().Node.Require<ScrollView>();
        var banners = view.Content.Node.Children;
        var before = banners.Count(banner => banner.ActiveSelf);
        Assert.Contains(banners.SelectMany(banner => banner.All<Pill>()), timer => timer.Text == offer.Left.FormatTimeEV4Max2());
        Tap(player, shop, shop.Node.Find("arrows")!.Parent!.Children[^2].All<Button>().Last());
        player.Game.Play(1);
        offer.End();
        player.Game.Play(1.5);
        Assert.Equal((before - 1, 1), (banners.Count(banner => banner.ActiveSelf), view.Position.X));
    }

    [Theory]
    [InlineData("""{"Min":{"amount":7,"gemPrice":3},"Mid":{"amount":8,"gemPrice":4},"Max":{"amount":9,"gemPrice":16777216},"new":1}""", 7)]
    [InlineData("""{"Min":{"amount":7,"gemPrice":3},"Mid":{"amount":8,"gemPrice":4},"Max":{"amount":9,"gemPrice":16777217}}""", 120)]
    [InlineData("""{"Min":{"amount":7.0,"gemPrice":3},"Mid":{"amount":8,"gemPrice":4},"Max":{"amount":9,"gemPrice":5}}""", 120)]
    [InlineData("""{"Min":{"amount":"7","gemPrice":3},"Mid":{"amount":8,"gemPrice":4},"Max":{"amount":9,"gemPrice":5}}""", 120)]
    [InlineData("""{"Min":{"amount":7,"gemPrice":0},"Mid":{"amount":8,"gemPrice":4},"Max":{"amount":9,"gemPrice":5}}""", 120)]
    [InlineData("""{"Min":{"amount":7,"gemPrice":3},"Min":{"amount":7,"gemPrice":3},"Mid":{"amount":8,"gemPrice":4},"Max":{"amount":9,"gemPrice":5}}""", 120)]
    [InlineData("""{"Min":{"amount":7,"gemPrice":3},"Mid":{"amount":8,"gemPrice":4}}""", 120)]
    [InlineData("""{"Min":[7,3],"Mid":{"amount":8,"gemPrice":4},"Max":{"amount":9,"gemPrice":5}}""", 120)]
    [InlineData("  ", 120)]
    public void A_slip_in_the_remote_prices_of_bourbon_changes_none_of_them(string remote, int smallest) =>
        Assert.Equal(smallest, BourbonShopConfig.Read(remote).Min.Amount);

    static Newcomer Customer()
    {
        var save = Newcomer.SaveOn(1);
        // The player has had all purchase bonuses, as their popup would lie over the shelves.
        save.SetInt(PurchaseBonusKeys.Given, 2);
        var player = new Newcomer(save);
        foreach (var gate in new[] { "crew", "crew-chests", "vault" })
            player.Get<FeatureGates>().Of(gate).Open();
        return player;
    }

    static ShopScreen Enter(Newcomer player)
    {
        player.Get<IShop>().Show(ShopPlace.Gems);
        return player.WaitFor<ShopScreen>();
    }

    static void Tap(Newcomer player, ShopScreen shop, Component button)
    {
        shop.List.Center(button.Rect);
        player.Game.Play(.1);
        player.Tap(button);
    }

    static int Purse(Newcomer player, RewardId currency) => player.Get<GameStats>().Get(currency).CurrentAmount;

    sealed class Log : IGameModule, IWindowLog
    {
        public List<string> Opened { get; } = [];

        public void Root(ScopeBuilder services) => services.Instance<IWindowLog>(this);
        public void OnWindowOpened(string type, WindowOpenSource? source) => Opened.Add(type);
    }
}
