namespace Features.Tests;

/// <summary>From the choice of an order to its pay.</summary>
public class OrderTests
{
    static readonly RewardSource Found = new("quest_reward");

    [Fact]
    public void An_order_goes_on_where_it_was_after_every_restart_and_is_paid_once()
    {
        using var player = Play();
        player.Get<OrdersProgress>().SelectOrder(1);
        var recipe = Restart(player).Recipe!;
        var pay = player.Get<OrdersProgress>().GetRewards(player.Get<OrdersProgress>().Current!);
        for (var stage = 0; stage < recipe.Stages.Count; stage++)
        {
            Assert.False(player.Get<OrdersProgress>().StartOrderProcessing());
            Fill(player, recipe, stage, stage + 1);
            Assert.True(Restart(player).StartOrderProcessing());
            AssertShelf(player, 0);

            player.Pass(TimeSpan.FromSeconds(recipe.Stages[stage].TimeSeconds - 30));
            var brewing = Restart(player);
            Assert.Equal((OrderState.InProgress, stage), (brewing.Current!.State, brewing.Current.CurrentStage));
            Assert.InRange(brewing.SecondsLeft, 10, 30);
            player.Pass(TimeSpan.FromSeconds(30));
            Assert.Equal(stage < 2 ? OrderState.WaitingStart : OrderState.Completed, Restart(player).Current!.State);
        }

        var before = Purse(player);
        player.Get<OrdersProgress>().ClaimOrderRewards().Detach();
        player.Get<OrdersProgress>().ClaimOrderRewards().Detach();
        Assert.Null(Restart(player).Current);
        Assert.Equal(3, player.Get<OrdersProgress>().Offers.Count);
        Assert.Equal(pay.Where(reward => reward.Type == RewardType.Currency).Sum(reward => reward.GetIntAmount()), Purse(player) - before);
    }

    [Fact]
    public void An_order_whose_recipe_a_newer_document_drops_is_paid_all_the_same()
    {
        var save = new MemoryStore();
        int gems, paid;
        using (var player = Play(save))
        {
            var orders = player.Get<OrdersProgress>();
            orders.SelectOrder(1);
            Fill(player, orders.Recipe!, 0, orders.Recipe!.Stages.Count);
            orders.StartOrderProcessing();
            while (orders.Current!.State == OrderState.InProgress)
                orders.FinishStage();
            (gems, paid) = (Purse(player), orders.GetRewards(orders.Current).Where(reward => reward.Type == RewardType.Currency).Sum(reward => reward.GetIntAmount()));
        }
        var text = save.GetString(OrdersKeys.FuelOrdersProgressSave, "");
        save.SetString(OrdersKeys.FuelOrdersProgressSave, text.Replace(Records.FromText<Order>(text).CurrentOrder.RecipeId, "dropped"));
        foreach (var _ in "12")
        {
            using var player = Play(save);
            Assert.Null(player.Get<OrdersProgress>().Current);
            Assert.Equal(paid, Purse(player) - gems);
        }
    }

    /// <summary>Its money is seconds of income: the letter may be opened on a later level.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_order_that_was_begun_is_paid_by_letter_when_the_cellar_closes(bool isDone)
    {
        using var player = Play();
        var orders = player.Get<OrdersProgress>();
        orders.SelectOrder(1);
        Fill(player, orders.Recipe!, 0, orders.Recipe!.Stages.Count);
        orders.StartOrderProcessing();
        var pay = orders.GetRewards(orders.Current!).Where(reward => reward.Type != RewardType.Order).Select(reward => (reward.ID, reward.Amount)).ToArray();
        while (isDone && orders.Current!.State == OrderState.InProgress)
            orders.FinishStage();
        player.Serve(("fuel_orders", false), ("fuel_orders_compensate", true));
        player.Get<ClosingCompensator>().GetCompensation()!.OnReceiveRewards();
        var letter = player.Get<LocalLetters>().All.Single(letter => letter.ReasonId == "fuel_orders_compensation");
        Assert.Equal(pay, letter.Rewards.Skip(1).Select(reward => (reward.ID, reward.Amount)));
    }

    /// <summary>There, the old level's money would buy everything at once. The longer he waits with it, the more it is.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_order_that_is_taken_along_to_the_next_level_pays_what_that_is_worth(bool isDone)
    {
        var save = Newcomer.SaveOn(1);
        save.SetString(OrdersKeys.FuelOrdersProgressSave,
            """{ "TotalOrdersAccepted": 5, "AvailableOrders": [{ "RecipeId": "Common_1", "RequesterName": "Walt", "Rewards": [50, 50] }] }""");
        using var player = new Newcomer(save);
        var orders = player.Get<OrdersProgress>();
        orders.SelectOrder(0);
        Fill(player, orders.Recipe!, 0, 3);
        orders.StartOrderProcessing();
        player.Level.SetStationLevel(StationType.GasStation, 100);
        player.Level.AddEmployee(StationType.GasStation, 0);
        player.Get<LevelUpService>().LevelUp();
        while (isDone && orders.Current!.State == OrderState.InProgress)
            orders.FinishStage();
        var old = GetMoney(orders);
        player.Reload();
        player.Pass(TimeSpan.FromHours(1));
        player.Reload();
        var young = GetMoney(player.Get<OrdersProgress>());
        Assert.InRange(young, 1, old / 10);
        player.Level.SetStationLevel(StationType.GasStation, 50);
        player.Level.AddEmployee(StationType.GasStation, 0);
        Assert.True(GetMoney(player.Get<OrdersProgress>()) > 10 * young);

        static double GetMoney(OrdersProgress orders) => orders.GetRewards(orders.Current!).First(reward => reward.Type.IsMoney).GetAmount().GetValue();
    }

    [Fact]
    public void Stages_with_all_reagents_follow_each_other_while_the_game_is_closed()
    {
        using var player = Play();
        player.Get<OrdersProgress>().SelectOrder(0);
        var recipe = player.Get<OrdersProgress>().Recipe!;
        Fill(player, recipe, 0, 2);
        player.Get<OrdersProgress>().StartOrderProcessing();
        AssertShelf(player, 0);

        // The second stage began when the first was over, not when the player came back.
        player.GoAway(hours: (recipe.Stages[0].TimeSeconds + 60) / 3600);
        player.Game.Play(1.5);
        var orders = player.Get<OrdersProgress>();
        Assert.Equal((1, OrderState.InProgress), (orders.Current!.CurrentStage, orders.Current.State));
        Assert.InRange(recipe.Stages[1].TimeSeconds - orders.SecondsLeft, 60, 65);

        player.GoAway(hours: 5);
        player.Game.Play(1.5);
        Assert.Equal((2, OrderState.WaitingStart), (orders.Current!.CurrentStage, orders.Current.State));
        Assert.Equal(recipe.GetReagents(2, 3), orders.Missing);
    }

    [Fact]
    public void Gems_end_a_stage_a_commercial_makes_it_shorter_and_neither_takes_anything_off_the_next()
    {
        using var player = Play();
        var orders = player.Get<OrdersProgress>();
        var gems = player.Get<GameStats>().Get(RewardId.CurrencyGem);
        orders.SelectOrder(0);
        var recipe = orders.Recipe!;
        Fill(player, recipe, 0, 3);
        orders.StartOrderProcessing();

        gems.Nullify();
        Assert.False(orders.SkipOrderStage());
        gems.Add(orders.SkipPrice);
        Assert.True(orders.SkipOrderStage());
        Assert.Equal((0, 1, recipe.Stages[1].TimeSeconds), (gems.CurrentAmount, orders.Current!.CurrentStage, Math.Round(orders.SecondsLeft)));

        player.Pass(TimeSpan.FromSeconds(recipe.Stages[1].TimeSeconds - 100));
        Assert.Equal(2, orders.MinutesForCommercial);
        Assert.True(orders.TryApplyAdTimeCut());
        Assert.Equal((2, recipe.Stages[2].TimeSeconds), (orders.Current.CurrentStage, Math.Round(orders.SecondsLeft)));
        Assert.True(orders.TryApplyAdTimeCut());
        Assert.Equal(recipe.Stages[2].TimeSeconds - 300, Math.Round(orders.SecondsLeft));
    }

    [Fact]
    public void No_commercial_is_offered_that_cuts_off_nothing()
    {
        using var player = Play();
        player.Serve(("fuel_orders_balance", """{ "Version": 2, "Ads": { "RvCutMinutes": 0 } }"""));
        var orders = player.Get<OrdersProgress>();
        orders.SelectOrder(0);
        Fill(player, orders.Recipe!, 0, 1);
        Assert.Equal((true, false), (orders.StartOrderProcessing(), orders.CanCutTime));
    }

    [Fact]
    public void Missing_reagents_cost_gems_and_giving_up_costs_what_is_in_the_vessels()
    {
        using var player = Play();
        var orders = player.Get<OrdersProgress>();
        var gems = player.Get<GameStats>().Get(RewardId.CurrencyGem);
        orders.SelectOrder(0);
        Assert.False(orders.CancelCurrentOrder());
        var need = orders.Recipe!.GetReagents(0, 1)[0];
        player.Get<OrdersStorage>().Add(need.Item, need.Amount + 1, Found);
        gems.SetAtLeast(100);
        var (before, price) = (gems.CurrentAmount, orders.MissingPrice);
        Assert.Equal(orders.Missing.Count > 0, orders.BuyMissing());
        Assert.Equal(orders.Current!.State == OrderState.InProgress ? before - price : before, gems.CurrentAmount);
        if (orders.Current.State != OrderState.InProgress)
            Assert.True(orders.StartOrderProcessing());

        Assert.False(orders.CancelCurrentOrder());
        orders.FinishStage();
        Assert.True(orders.CancelCurrentOrder());
        Assert.Null(orders.Current);
        Assert.Equal(1, player.Get<OrdersStorage>().GetAmount(need.Item));
    }

    /// <summary>The reagents for the very first order are a present. Later ones can be bought.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_an_order_lacks_comes_in_full_however_small_the_shelf(bool isFirst)
    {
        using var player = isFirst ? new Newcomer() : Play();
        player.Serve(("fuel_orders_balance", """
            { "Version": 2, "Storage": { "UpgradeLevels": [], "OverflowPolicies": [], "Capacities": [
                { "Item": "reagent_octane", "Capacity": 1 }, { "Item": "reagent_cactus", "Capacity": 1 }, { "Item": "reagent_wd", "Capacity": 1 }] } }
            """));
        player.Get<GameStats>().Get(RewardId.CurrencyGem).SetAtLeast(1000);
        var orders = player.Get<OrdersProgress>();
        orders.SelectOrder(0);
        Assert.True(isFirst ? orders.StartOrderProcessing() : orders.BuyMissing());
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(7, false)]
    public void Orders_begin_with_the_prices_that_reckon_with_them(int requiredBalance, bool isActive)
    {
        using var player = new Newcomer();
        PrefsManager.DeleteKey(OrdersKeys.FuelOrdersV2Activated);
        player.Serve(("fuel_orders_level_balance_version", requiredBalance));
        Assert.Equal(isActive, player.Get<OrdersActivator>().IsActive);
    }

    [Fact]
    public void The_crowbar_opens_the_cellar_and_the_first_order_has_all_that_it_needs()
    {
        using var player = new Newcomer();
        Assert.False(player.Get<OrdersActivator>().AreOrdersOpen);
        player.Get<RewardService>().ApplyRewardImmediate(new(RewardId.OrderRewardCrowbar, RewardType.Order, 1, Found));
        Assert.True(player.Get<OrdersActivator>().AreOrdersOpen);

        var orders = player.Get<OrdersProgress>();
        orders.SelectOrder(2);
        Assert.True(orders.StartOrderProcessing());
        player.GoAway(hours: 3);
        player.Game.Play(1.5);
        Assert.Equal(OrderState.Completed, orders.Current!.State);
    }

    [Theory]
    [InlineData("level_quest", 40)]
    [InlineData("loot_box", 40)]
    [InlineData("daily_reward", 100)]
    [InlineData("starter_pack", 100)]
    [InlineData("weekly_leaderboard", 100)]
    [InlineData("nobody_knows", 40)]
    [InlineData("nobody_knows", 100, true)]
    public void What_was_paid_for_or_comes_only_once_finds_room_on_a_full_shelf(string source, int kept, bool isBought = false)
    {
        using var player = Play();
        var reward = OrderItemType.reagent_octane.AsReward(100, new(source));
        if (isBought)
            reward = reward.AsBought();
        Assert.Equal(kept == 100, player.Get<OrdersStorage>().HasRoomFor(reward));
        player.Get<RewardService>().ApplyRewardImmediate(reward);
        Restart(player);
        Assert.Equal(kept, player.Get<OrdersStorage>().GetAmount(OrderItemType.reagent_octane));
    }

    [Fact]
    public void Commercials_bring_other_callers_as_often_a_day_as_the_server_allows()
    {
        using var player = Play();
        player.Serve(("fuel_orders_balance", """{ "Version": 2, "Ads": { "RerollDailyLimit": 1 } }"""));
        var orders = player.Get<OrdersProgress>();
        var first = orders.Offers.SelectMany(offer => new[] { offer.RecipeId, offer.RequesterName }).ToArray();
        Assert.Equal(6, first.Distinct().Count());
        Assert.True(orders.RerollAvailableOffers());
        Assert.Empty(orders.Offers.SelectMany(offer => new[] { offer.RecipeId, offer.RequesterName }).Intersect(first));
        Assert.False(orders.RerollAvailableOffers());
        player.Pass(TimeSpan.FromDays(1));
        Assert.True(orders.RerollAvailableOffers());
    }

    /// <summary>A player who has found the cellar.</summary>
    static Newcomer Play(MemoryStore? save = null)
    {
        save ??= new();
        if (!save.Has(PrefKeys.LevelNumber))
        {
            save.SetInt(PrefKeys.LevelNumber, 1);
            // Not the very first order, which costs nothing.
            save.SetString(OrdersKeys.FuelOrdersProgressSave, """{ "TotalOrdersAccepted": 5 }""");
        }
        return new(save);
    }

    sealed class Order
    {
        public CurrentOrderState CurrentOrder = new();
    }

    static OrdersProgress Restart(Newcomer player)
    {
        player.Game.Restart();
        player.Game.EnterLevel();
        player.Game.Play(1.2);
        return player.Get<OrdersProgress>();
    }

    static void Fill(Newcomer player, OrderRecipe recipe, int from, int to)
    {
        foreach (var need in recipe.GetReagents(from, to))
            player.Get<OrdersStorage>().Add(need.Item, need.Amount, Found);
    }

    static void AssertShelf(Newcomer player, int amount) =>
        Assert.All(Reagents.All, item => Assert.Equal(amount, player.Get<OrdersStorage>().GetAmount(item)));

    static int Purse(Newcomer player) => player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount
        + player.Get<GameStats>().Get(RewardId.CurrencyBourbon).CurrentAmount + player.Get<GameStats>().Get(RewardId.CurrencyHammer).CurrentAmount;
}
