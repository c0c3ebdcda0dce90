namespace Game.Tests;

/// <summary>The windows of the daily business, when things don't go the usual way.</summary>
public sealed class CoreLoopMishapTests
{
    [Theory]
    [InlineData(typeof(ZoneUnlockedScreen))]
    [InlineData(typeof(InvestorPopup))]
    [InlineData(typeof(OfflineIncomePopup))]
    [InlineData(typeof(LevelUpPopup))]
    public void A_window_that_somebody_else_closes_leaves_no_button_dead(Type window)
    {
        using var player = new Newcomer();
        Provoke(player, window).Close();
        player.Game.Play(3);
        player.Tap("UPGRADES");
        Assert.NotNull(player.Open<LevelUpgradeScreen>());
    }

    [Fact]
    public void Whoever_comes_back_to_an_open_map_finds_all_tabs_alive()
    {
        using var player = new Newcomer();
        player.Tap("MAP");
        player.Game.Play(1);
        player.GoAway(hours: 1);
        player.Game.Play(2);
        player.Tap("UPGRADES");
        player.Game.Play(1);
        Assert.NotNull(player.Open<LevelUpgradeScreen>());
    }

    [Theory]
    [InlineData(typeof(ZoneUnlockedScreen))]
    [InlineData(typeof(InvestorPopup))]
    [InlineData(typeof(OfflineIncomePopup))]
    public void All_buttons_of_a_reward_pressed_again_and_again_pay_once(Type window)
    {
        Assert.Equal(Earned(presses: 1), Earned(presses: 5));

        SafeDouble Earned(int presses)
        {
            using var player = new Newcomer();
            var claims = Provoke(player, window).Node.All<KitButton>(includeInactive: false).Where(button => button.Look == Look.Green).ToArray();
            var before = player.Level.Money.CurrentValue;
            for (var press = 0; press < presses; press++)
            {
                Assert.All(claims, claim => claim.Click());
                player.Game.Runtime.Step();
            }
            player.Game.Play(3);
            Assert.True(player.Level.Money.CurrentValue > before);
            return player.Level.Money.CurrentValue - before;
        }
    }

    [Fact]
    public void The_back_key_collects_the_reward_of_a_window_that_has_no_other_way_out()
    {
        using var player = new Newcomer();
        Provoke(player, typeof(ZoneUnlockedScreen));
        var before = player.Level.Money.CurrentValue;
        player.Press(Key.Escape);
        player.Game.Play(3);
        Assert.Equal((true, null), (player.Level.Money.CurrentValue > before, player.Open<ZoneUnlockedScreen>()));
    }

    [Fact]
    public void Lots_are_sold_again_when_the_scene_before_them_is_over()
    {
        using var player = new Newcomer();
        var (station, scene) = (player.Business(0), new TaskCompletionSource());
        player.Tap(station.Business.Site.Center);
        player.Get<QueuedEventsController>().AddEvent(new(Urgency.Page, _ => scene.Task, player.Get<LevelUpPresenter>()));
        player.Tap("BUILD");
        Assert.Equal(0, station.Building.CurrentLvl);
        scene.SetResult();
        player.Game.Play(.1);
        player.Tap("BUILD");
        Assert.Equal(1, station.Building.CurrentLvl);
    }

    [Theory]
    [InlineData(typeof(InvestorPopup))]
    [InlineData(typeof(OfflineIncomePopup))]
    public void A_window_that_fades_out_takes_no_ticket(Type window)
    {
        using var player = new Newcomer();
        PrefsManager.SetBool(PrefKeys.FirstInvestorShown, true);
        var tickets = player.Get<GameStats>().Get(RewardId.CurrencyAdTicket);
        tickets.Add(5);
        var popup = Provoke(player, window);
        popup.Node.All<WindowFrame>().Single().CloseButton.Click();
        player.Game.Runtime.Step();
        Assert.True(popup.IsClosing);
        popup.Node.All<UIRewardedButton>().Single().Button.Click();
        player.Game.Play(2);
        Assert.Equal(5, tickets.CurrentAmount);
    }

    [Fact]
    public void Features_add_to_what_a_star_brings_and_its_commercial_doesnt_multiply_that()
    {
        using var player = new Newcomer(features: new Bonus());
        player.Get<GameStats>().Get(RewardId.CurrencyAdTicket).Add(1);
        var offer = Provoke(player, typeof(ZoneUnlockedScreen)).Node.All<UIRewardedButton>().Single().Button;
        Assert.StartsWith("x5", offer.Text);
        offer.Click();
        player.Game.Play(3);
        Assert.Equal(3, player.Get<GameStats>().Get(RewardId.CurrencyBourbon).CurrentAmount);
    }

    [Fact]
    public void A_thumb_that_still_taps_on_upgrade_leaves_the_better_offer_for_a_star_open()
    {
        using var player = new Newcomer();
        Raise(player.Business(0), 10);
        Patience.Until(() => player.Open<ZoneUnlockedScreen>() is not null, () => player.Game.Play(.1), 100);
        var window = player.Open<ZoneUnlockedScreen>()!;
        var claim = window.Node.All<KitButton>().Last();
        for (var tap = 0; tap < 12; tap++)
            player.TapTwice(claim.Node);
        Assert.Equal((true, false), (claim.Node.ActiveSelf, window.IsClaimed));
        player.Game.Play(1);
        player.Tap(claim.Node);
        Assert.True(window.IsClaimed);
    }

    [Fact]
    public void A_star_in_the_air_is_counted_when_another_window_comes()
    {
        using var player = new Newcomer();
        Raise(player.Business(0), 10);
        player.Game.Play(.3);
        Assert.Equal(0, player.Level.LevelStarsAmountUI.CurrentValue);
        player.Ui.ShowWindow<AlertPopup>();
        Assert.Equal((1, false), (player.Level.LevelStarsAmountUI.CurrentValue, player.Get<StarsUIAnimator>().HasPendingStarFlights));
    }

    [Fact]
    public void An_open_business_keeps_its_stars_when_more_can_be_won()
    {
        using var player = new Newcomer();
        var station = player.Business(0);
        station.Building.Stat.UpgradedLevelNumber.Value = 10;
        player.Game.Level!.Get<UIBuildingWindowProvider>().Show<UIBuildingUpgradeWindow>(station);
        player.Level.SetBuildingMaxLevel(50);
        player.Game.Play(.1);
        Assert.Same(Icon.Star, player.Open<UIBuildingUpgradeWindow>()!.LastStar.Require<Image>().Sprite);
    }

    [Theory]
    [InlineData(12_345, 12_300, "$12.3K", 0)]
    [InlineData(12_345, 12_299, "$12.3K", 12_299)]
    [InlineData(2.5, 5, "$2", 3)]
    [InlineData(.4, 5, "FREE", 5)]
    public void The_price_that_is_shown_is_the_price_that_is_paid(double cost, double money, string shown, double left)
    {
        using var player = new Newcomer();
        var buy = new Kit().BuyButton("build");
        player.Ui.Overlay.Add(buy);
        player.Level.SetMoney(new(money));
        buy.Cost = new(cost);
        buy.Node.Require<KitButton>().Click();
        Assert.Equal((shown, left), (buy.Node.All<Amount>().Single().Text, player.Level.Money.CurrentValue.GetValue()));
    }

    [Fact]
    public void A_second_tap_on_a_coin_opens_no_window()
    {
        using var player = new Newcomer();
        var station = player.Business(0);
        station.Unlock();
        player.Get<MLevelUpgrades>().Complete(station.FirstWorker!);
        for (var second = 0; second < 120 && station.Business.Safe.Pins.Count == 0; second++)
        {
            player.Get<SUnpackingV1>().GetBoxUI(station.Station.Type)?.ForceClick();
            player.Game.Play(1);
        }

        player.Get<SStationIncome>().ForceHandCollect(station.Business);
        player.Tap(station.Business.Site.Center);
        Assert.Null(player.Open<UIBuildingWindow>());
        player.Tap(station.Business.Site.Center);
        Assert.NotNull(player.Open<UIBuildingWindow>());
    }

    [Fact]
    public void A_window_over_a_held_button_ends_the_buying()
    {
        using var player = new Newcomer();
        var station = player.Business(0);
        Raise(station, 1);
        player.Level.SetMoney(new(1e6));
        player.Tap(station.Business.Site.Center);
        Tween.After(.7, () => player.Ui.ShowWindow<AlertPopup>());
        player.Hold("UPGRADE", 4);
        Assert.Equal(3, station.Building.CurrentLvl);
    }

    [Fact]
    public void The_next_level_comes_although_its_reward_fails()
    {
        var workshop = new BrokenWorkshop();
        using var player = new Newcomer(features: workshop);
        var old = player.Game.Level;
        player.Get<LevelUpPresenter>().LevelUp().Detach();
        var screen = player.WaitFor<RewardsScreen>();
        workshop.IsBroken = true;
        player.Tap(screen.Node);
        player.Game.Play(5);
        player.Game.EnterLevel();
        Assert.NotSame(old, player.Game.Level);
        Assert.Equal(1, player.Get<GameStats>().LevelNumber);
    }

    static Window Provoke(Newcomer player, Type window)
    {
        if (window == typeof(LevelUpPopup))
            player.Tap("LEVEL UP");
        else if (window == typeof(ZoneUnlockedScreen))
            Raise(player.Business(0), 10);
        else
        {
            player.Business(0).Building.Stat.UpgradedLevelNumber.Value = 15;
            player.Business(0).Building.Stat.EmployeeIndices.Add(0);
            player.Business(1).Building.Stat.UpgradedLevelNumber.Value = 1;
            player.Get<SStationIncome>().LockAutoCollection();
            if (window == typeof(InvestorPopup))
                player.Get<SInvestor>().Tap();
            else
                player.GoAway(hours: 2);
        }
        player.Game.Play(6);
        return player.Ui.OpenedWindows.Single(window.IsInstanceOfType);
    }

    static void Raise(BuildingComponent station, int level) => Patience.Until(() => station.Building.CurrentLvl >= level, () => station.Upgrade(), level);

    sealed class Bonus : IGameModule, IExtraRewards
    {
        public void Core(ScopeBuilder services) => services.Instance<IExtraRewards>(this);
        public IEnumerable<Reward> GetRewards(RewardSource occasion) => [new(RewardId.CurrencyBourbon, RewardType.Currency, 3, occasion)];
    }

    /// <summary>Can be told to fail when hammers are given.</summary>
    sealed class BrokenWorkshop : IGameModule, IRewardInterceptor
    {
        public bool IsBroken { get; set; }

        public void Gameplay(ScopeBuilder services) => services.Instance<IRewardInterceptor>(this);

        public Reward? Replace(Reward reward) =>
            IsBroken && reward.ID == RewardId.CurrencyHammer ? throw new InvalidOperationException("No hammers today") : reward;
    }
}
