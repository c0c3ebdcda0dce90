using R3;

namespace Features.Tests;

/// <summary>From the gate to the last car of a convoy.</summary>
public sealed class MiniOrderTests : IDisposable
{
    readonly Newcomer _player = Play();

    public void Dispose() => _player.Dispose();

    MiniOrdersService Orders => _player.Get<MiniOrdersService>();

    [Fact]
    public void An_order_pays_at_once_and_its_cars_come_and_are_served_also_after_a_restart()
    {
        Orders.Look();
        var order = Orders.Pool.First(order => order.RewardType == MiniOrderReward.Money);
        var money = _player.Level.CurrentAmount;
        Assert.True(Orders.Accept(order));
        Assert.False(Orders.Accept(order));
        Assert.InRange(_player.Level.CurrentAmount - money, order.Amount * .99, order.Amount * 1.01);

        Patience.Until(() => Orders.ServedCars.CurrentValue == 2, () => _player.Game.Play(1), 200);
        Assert.InRange(Convoy.Count(), 1, order.CarCount);
        Restart();
        Assert.Equal((MiniOrdersState.Active, 2), (Orders.State.CurrentValue, Orders.ServedCars.CurrentValue));

        var seen = new HashSet<TrafficCar>();
        Patience.Until(() => Orders.State.CurrentValue == MiniOrdersState.Cooldown, () =>
        {
            seen.UnionWith(Convoy);
            _player.Game.Play(1);
        }, 300);
        Assert.Equal(order.CarCount - 2, seen.Count);
    }

    [Fact]
    public void One_tap_opens_a_gate_and_only_one()
    {
        _player.Tap(_player.Get<MiniOrdersButton>().Button.Node);
        var window = _player.WaitFor<MiniOrdersWindow>();
        var (first, other) = (Orders.Pool[0], window.Cards[2].OpenButton!);
        _player.Tap(window.Cards[0].OpenButton!.Node);
        other.Click();
        Assert.Same(first, Orders.ActiveOrder);
        _player.Game.Play(1.5);
        Assert.Null(_player.Open<MiniOrdersWindow>());

        _player.Tap(_player.Get<MiniOrdersButton>().Button.Node);
        Assert.Null(_player.WaitFor<MiniOrdersWindow>().Cards.Single().OpenButton);
    }

    [Theory]
    [InlineData(4, false, false)]
    [InlineData(3, false, true)]
    [InlineData(1, true, true)]
    public void A_gate_warns_whoever_has_no_room_for_all_that_is_paid_or_for_what_a_commercial_makes_of_it(int room, bool isTooMuch, bool isDoubleTooMuch)
    {
        const OrderItemType octane = OrderItemType.reagent_octane;
        var shelf = _player.Get<OrdersStorage>();
        var order = new MiniOrder { CarCount = 3, TargetStation = StationType.GasStation, RewardType = "octane", Amount = 2 };
        var card = MiniOrderCard.Make(new(), order, _player.Get<Portraits>(), shelf, _player.Get<MiniOrdersBalanceData>(), isOffered: true);
        shelf.Add(octane, shelf.GetCapacity(octane) - room, RewardSource.None);
        card.Warn(shelf);
        Assert.Equal([isTooMuch, isDoubleTooMuch], card.Node.All<TipButton>().Select(warning => warning.Node.ActiveSelf));
    }

    [Fact]
    public void Others_keep_away_from_the_business_until_the_whole_convoy_has_its_place()
    {
        Orders.Look();
        var order = Orders.Pool[0];
        var visits = new List<bool>();
        _player.Get<SWaystallBuilding>().StationTypeFoundFor.Where(car => car.Station == order.TargetStation).Subscribe(car => visits.Add(car.IsOrderCar));
        Orders.Accept(order);

        Patience.Until(() => visits.Contains(false), () => _player.Game.Play(1), 400);
        Assert.Equal(order.CarCount, visits.IndexOf(false));
    }

    [Fact]
    public void A_car_that_leaves_unserved_is_replaced()
    {
        Orders.Look();
        Orders.Accept(Orders.Pool[0]);
        Patience.Until(() => Convoy.Any(), () => _player.Game.Play(.5), 60);
        Convoy.First().OnDone();

        Patience.Until(() => Orders.State.CurrentValue == MiniOrdersState.Cooldown, () => _player.Game.Play(1), 300);
    }

    [Fact]
    public void The_pause_goes_on_while_the_game_is_closed_and_gems_end_it()
    {
        Orders.Reject();
        _player.Pass(TimeSpan.FromSeconds(200));
        Restart();
        Assert.Equal(MiniOrdersState.Cooldown, Orders.State.CurrentValue);
        Assert.InRange(Orders.CooldownLeft.TotalSeconds, 80, 100);

        var gems = _player.Get<GameStats>().Get(RewardId.CurrencyGem);
        gems.Nullify();
        Assert.False(Orders.BuyCooldown());
        gems.Add(12);
        Assert.True(Orders.BuyCooldown());
        Assert.Equal((2, MiniOrdersState.Ready), (gems.CurrentAmount, Orders.State.CurrentValue));

        Orders.Reject();
        _player.Pass(TimeSpan.FromSeconds(301));
        _player.Game.Play(1.5);
        Assert.Equal(MiniOrdersState.Ready, Orders.State.CurrentValue);
    }

    [Fact]
    public void Somebody_in_a_hurry_comes_every_fifth_or_sixth_time_and_a_special_deal_after_five_pauses_cut_short()
    {
        var kinds = new List<MiniOrderType>();
        for (var round = 0; round < 13; round++)
        {
            Orders.Look();
            kinds.Add(Orders.Pool[1].Type);
            Assert.All(Orders.Pool.Where((_, slot) => slot != 1), order => Assert.Equal(MiniOrderType.Standard, order.Type));
            Orders.Reject();
            Orders.SkipCooldown();
        }
        Assert.Equal([5, 10], kinds.Index().Where(kind => kind.Item == MiniOrderType.SpecialDeal).Select(kind => kind.Index));
        Assert.InRange(kinds.IndexOf(MiniOrderType.Vip), 4, 6);
    }

    /// <summary>Otherwise the player could turn companies away and call others all day, until one pays in gems.</summary>
    [Fact]
    public void Whoever_has_paid_for_peace_calls_the_next_for_nothing_if_he_let_somebody_in()
    {
        PrefsManager.SetInt("big_boss_bonus_tier", 3);
        Restart();
        _player.Serve(("mini_orders_config", """{ "IgnoreBigBossNoAds": false }"""));
        ComeBack(_player);
        Orders.Reject();
        Assert.False(CanCall());

        _player.Pass(TimeSpan.FromSeconds(301));
        _player.Game.Play(1.5);
        Orders.Look();
        var order = Orders.Pool[0];
        Orders.Accept(order);
        for (var car = 0; car < order.CarCount; car++)
            Orders.ReportCarServed();
        Assert.True(CanCall());

        bool CanCall()
        {
            var window = _player.Ui.ShowWindow<MiniOrdersWindow>();
            _player.Game.Play(1);
            var call = window.Node.All<UIRewardedButton>(includeInactive: false).Single();
            window.Close();
            return call is { State: RewardedButtonState.Free, Button.Interactable: true };
        }
    }

    [Theory]
    [InlineData("""{ "OrderSlots": 2, "VipSlotNumber": 3 }""", 3)]
    [InlineData("""{ "OrderSlots": 2, "VipRewards": [] }""", 2)]
    [InlineData("""{ "OrderSlots": 2, "GeneralRewards": [{ "RewardType": "gems", "AmountsByState": [5, -1], "Weight": 1 }] }""", 2)]
    [InlineData("""{ "OrderSlots": 2, "GeneralRewards": [{ "RewardType": "pebbles", "AmountsByState": [5], "Weight": 1 }] }""", 2)]
    [InlineData("""{ "OrderSlots": 2, "GeneralRewards": [] }""", 2)]
    public void A_servers_numbers_hold_but_for_those_that_nobody_could_play_with(string sent, int companies)
    {
        _player.Serve(("mini_orders_config", sent));
        _player.Game.Play(1.5);
        Orders.Look();
        Assert.Equal(companies, Orders.Pool.Count);
    }

    [Fact]
    public void Upgrades_of_the_first_level_reckon_with_convoys_from_the_moment_they_begin()
    {
        var before = Prices();
        _player.Serve(("mini_orders_config", """{ "FirstLevelPriceFactor": 105 }"""));
        Assert.Equal([1, 100, 100], Prices().Zip(before, (now, then) => Math.Round(now / then, 2)));

        double[] Prices() => [.. new[] { 79, 80, 99 }.Select(level => _player.Get<IPriceValueCalculator>().GetUpgradePrice(0, level).GetValue())];
    }

    IEnumerable<TrafficCar> Convoy => _player.Get<ICurrentLevel>().Level.Node.All<TrafficCar>(includeInactive: false).Where(car => car.IsOrderCar);

    /// <summary>A player whose businesses run by themselves.</summary>
    static Newcomer Play()
    {
        var player = new Newcomer();
        player.Level.SetStationLevel(StationType.GasStation, 80);
        player.Level.SetStationLevel(StationType.Toilet, 20);
        var upgrades = player.Get<MLevelUpgrades>();
        foreach (var upgrade in upgrades.UncompletedUpgrades.Where(upgrade => upgrade.Info.Station is { Type: StationType.GasStation or StationType.Toilet }).ToArray())
            upgrades.Complete(upgrade);
        // The workers step out of their boxes by themselves when the player comes back.
        player.Reload();
        ComeBack(player);
        return player;
    }

    /// <summary>Has money collected by itself, so that nobody has to tap for it.</summary>
    static void ComeBack(Newcomer player)
    {
        foreach (var business in player.Level.Stations.Values)
            business.AutoCollect.Value = true;
        player.Game.Play(1.5);
    }

    void Restart()
    {
        _player.Game.Restart();
        _player.Game.EnterLevel();
        ComeBack(_player);
    }
}
