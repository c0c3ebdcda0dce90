using LiveOps;

namespace Features.Tests;

/// <summary>Pieces of recipes, from the chest to the better pay.</summary>
public class RecipeTests
{
    [Fact]
    public void A_fuel_chest_brings_pieces_and_a_full_picture_makes_the_recipe_better()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var (collection, recipe) = (player.Get<OrdersCollection>(), player.Get<FuelOrdersBalanceProvider>().GetRecipe("Common_2")!);
        Assert.DoesNotContain(recipe, collection.Known);
        player.Get<FuelChests>().Scripted = (recipe, 2);
        player.Get<RewardService>().ApplyReward(LootBoxType.fuel_chest_common.AsReward(RewardSource.Free)).Detach();
        player.OpenChests();
        Assert.Equal([1, 1, 0, 0, 0, 0], collection.GetFragments(recipe));
        Assert.False(collection.TryUpgrade(recipe));

        for (var cell = 2; cell < 6; cell++)
            collection.AddFragments(recipe, cell, 2);
        Assert.True(collection.TryUpgrade(recipe));
        Assert.Equal([0, 0, 1, 1, 1, 1], collection.GetFragments(recipe));
        Assert.Contains(recipe, collection.Known);
        Assert.Equal(new(1, 1), collection.GetScale(recipe));
    }

    /// <summary>It tells how many pieces it holds, and the rarity only of those that are sure. With all recipes at their best, it pays what it costs.</summary>
    [Fact]
    public void A_fuel_chest_promises_nothing_that_it_may_lack()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var (collection, chests) = (player.Get<OrdersCollection>(), player.Get<FuelChests>());
        var recipes = player.Get<FuelOrdersBalanceProvider>().Recipes.ToLookup(recipe => recipe.Rarity == OrderRecipeRarity.Rare);
        Assert.Equal(["Common 2"], Promise(LootBoxType.fuel_chest_common));
        Assert.Equal(["Rare 1", "Epic 1", " 3"], Promise(LootBoxType.fuel_chest_epic));
        foreach (var rare in recipes[true])
            Improve(collection, rare);
        Assert.Equal(["Epic 1", " 4"], Promise(LootBoxType.fuel_chest_epic));
        foreach (var other in recipes[false])
            Improve(collection, other);
        var chest = chests.Draw(LootBoxType.fuel_chest_rare).Single();
        Assert.Equal((RewardId.CurrencyGem, 50), (chest.ID, chest.GetIntAmount()));
        Assert.Equal([chest], chests.GetRewards(LootBoxType.fuel_chest_rare));

        IEnumerable<string> Promise(LootBoxType type) => chests.GetRewards(type)!.Select(pieces => $"{FuelFragment.FindRarity(pieces)} {pieces.GetIntAmount()}");
    }

    [Theory]
    [InlineData(6, 6)]
    [InlineData(0, 10)]
    public void Recipes_get_better_up_to_the_highest_level_if_there_is_one(int highest, int reached)
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        player.Serve(("fuel_orders_balance", $$"""{ "Version": 2, "Collection": { "MaxRecipeLevel": {{highest}} } }"""));
        var (collection, recipe) = (player.Get<OrdersCollection>(), player.Get<FuelOrdersBalanceProvider>().GetRecipe("Common_2")!);
        Improve(collection, recipe);
        Assert.Equal((reached, highest == reached), (collection.GetLevel(recipe), collection.IsAtMaxLevel(recipe)));
    }

    [Fact]
    public void While_the_store_is_closed_no_shelf_full_of_reagents_is_offered()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Get<OrdersActivator>().OrdersGate.Open();
        player.Get<OrdersProgress>().SelectOrder(0);
        player.Get<OrdersStorage>().Take(player.Get<OrdersProgress>().Recipe!, 0, 3);
        player.Serve(("store_is_open", false));
        Assert.False(player.Get<DeficitOffer>().TryBegin());
        player.Serve(("store_is_open", true));
        Assert.True(player.Get<DeficitOffer>().TryBegin());
    }

    [Fact]
    public void The_one_who_knows_somebody_brings_a_missing_reagent_once_for_each_step()
    {
        var save = Newcomer.SaveOn(1);
        save.SetString(OrdersKeys.FuelOrdersProgressSave, """{ "TotalOrdersAccepted": 5 }""");
        using var player = new Newcomer(save);
        var (orders, shelf, investor) = (player.Get<OrdersProgress>(), player.Get<OrdersStorage>(), player.Get<ReagentInvestor>());
        Assert.Null(investor.Offer);
        orders.SelectOrder(0);
        var gift = investor.Offer!;
        Assert.Contains(orders.Missing, need => need.Item == gift.Item && gift.Amount <= Math.Min(10, need.Amount));
        investor.Take();
        Assert.Equal(gift.Amount, shelf.GetAmount(gift.Item));
        Assert.Null(investor.Offer);
        player.Game.Restart();
        player.Game.EnterLevel();
        Assert.Null(player.Get<ReagentInvestor>().Offer);
    }

    [Fact]
    public void Between_two_visits_for_an_order_its_helper_pauses_whatever_step_comes_next()
    {
        var save = Newcomer.SaveOn(1);
        save.SetString(OrdersKeys.FuelOrdersProgressSave, """{ "TotalOrdersAccepted": 5 }""");
        using var player = new Newcomer(save);
        player.Serve(("fuel_orders_balance", """{ "Version": 2, "Investor": { "CooldownSeconds": 60 } }"""));
        var (orders, investor) = (player.Get<OrdersProgress>(), player.Get<ReagentInvestor>());
        orders.SelectOrder(0);
        investor.Take();
        foreach (var need in orders.Missing)
            player.Get<OrdersStorage>().Add(need.Item, need.Amount, RewardSource.Free);
        orders.StartOrderProcessing();
        orders.FinishStage();
        Assert.Null(investor.Offer);
        player.Game.Play(61);
        Assert.NotNull(investor.Offer);
    }

    [Fact]
    public void Who_comes_up_without_a_reagent_meets_somebody_by_the_road()
    {
        var save = Newcomer.SaveOn(1);
        save.SetString(OrdersKeys.FuelOrdersProgressSave, """{ "TotalOrdersAccepted": 5 }""");
        using var player = new Newcomer(save);
        player.Get<OrdersProgress>().SelectOrder(0);
        var column = player.Ui.GetWindow<GameScreen>().ColumnOf(GameScreenScrollElementType.FuelInvestor);
        player.Game.Play(2);
        Assert.DoesNotContain(column.Shown, shown => shown.Type == GameScreenScrollElementType.FuelInvestor);
        player.Ui.ShowWindowByFade<OrdersScreen>();
        player.Game.Play(1);
        player.Open<OrdersScreen>()!.CloseByFade();
        player.Game.Play(2);
        player.Close<DeficitOfferPopup>();
        player.Game.Play(1);
        player.Tap(column.FindWayTo(GameScreenScrollElementType.FuelInvestor)!);
        player.Game.Play(1);
        Assert.True(player.Open<MissingReagentsPopup>()!.Node.All<UIRewardedButton>().Single().IsRunning);
        player.Serve(("fuel_orders", false), ("fuel_orders_compensate", true));
        Assert.Null(player.Get<ReagentInvestor>().Offer);
    }

    [Fact]
    public void Nobody_watches_a_commercial_for_somebody_who_has_left()
    {
        var save = Newcomer.SaveOn(1);
        save.SetString(OrdersKeys.FuelOrdersProgressSave, """{ "TotalOrdersAccepted": 5 }""");
        using var player = new Newcomer(save);
        player.Serve(("fuel_orders_balance", """{ "Version": 2, "Investor": { "LifetimeSeconds": 5 } }"""));
        player.Get<OrdersProgress>().SelectOrder(0);
        player.Ui.ShowWindowByFade<MissingReagentsPopup>();
        player.Game.Play(2);
        player.Close<MissingReagentsPopup>();
        player.Game.Play(1);
        // Whoever comes back to him has all of his time again.
        player.Ui.ShowWindowByFade<MissingReagentsPopup>();
        player.Game.Play(3.5);
        var gift = player.Open<MissingReagentsPopup>()!.Node.All<UIRewardedButton>().Single();
        Assert.True(gift.IsRunning);
        player.Game.Play(6);
        Assert.False(gift.IsRunning);
    }

    [Fact]
    public void A_stalled_order_calls_until_its_helper_was_seen_as_often_as_he_comes()
    {
        var save = Newcomer.SaveOn(1);
        save.SetString(OrdersKeys.FuelOrdersProgressSave, """{ "TotalOrdersAccepted": 5 }""");
        using var player = new Newcomer(save);
        player.Serve(("fuel_orders_balance", """{ "Version": 2, "Investor": { "LifetimeSeconds": 5, "CooldownSeconds": 5, "MaxShowsPerStage": 2 } }"""));
        var button = player.Get<OrdersButton>().Button;
        player.Get<OrdersProgress>().SelectOrder(0);
        player.Game.Play(20);
        Assert.Equal(("!", "", true), (button.Badge.Text, button.Text, button.Node.All<Label>().Any(label => label.Text == "1/3")));

        foreach (var next in new[] { "!", "" })
        {
            player.Ui.ShowWindowByFade<MissingReagentsPopup>();
            player.Game.Play(1);
            player.Close<MissingReagentsPopup>();
            player.Game.Play(1);
            Assert.Equal(("", true), (button.Badge.Text, player.Get<ReagentInvestor>().Offer is not null));
            player.Game.Play(5);
            Assert.Null(player.Get<ReagentInvestor>().Offer);
            player.Game.Play(6);
            Assert.Equal(next, button.Badge.Text);
        }
    }

    [Fact]
    public void A_stalled_order_calls_for_a_better_recipe_but_not_for_a_helper_who_never_comes()
    {
        var save = Newcomer.SaveOn(1);
        save.SetString(OrdersKeys.FuelOrdersProgressSave, """{ "TotalOrdersAccepted": 5 }""");
        using var player = new Newcomer(save);
        player.Serve(("fuel_orders_balance", """{ "Version": 2, "Investor": { "LifetimeSeconds": 0 } }"""));
        player.Get<OrdersActivator>().RecipesGate.Open();
        player.Get<OrdersProgress>().SelectOrder(0);
        player.Game.Play(1.5);
        Assert.Equal("", player.Get<OrdersButton>().Button.Badge.Text);
        Assert.False(ShowsIt());

        var recipe = player.Get<FuelOrdersBalanceProvider>().GetRecipe("Common_2")!;
        for (var cell = 0; cell < 6; cell++)
            player.Get<OrdersCollection>().AddFragments(recipe, cell, 1);
        player.Game.Play(1.5);
        Assert.Equal("!", player.Get<OrdersButton>().Button.Badge.Text);
        Assert.True(ShowsIt());

        // The album opens at the recipe that is ready.
        bool ShowsIt()
        {
            var cellar = player.Ui.ShowWindow<OrdersScreen>();
            cellar.Leaf(toRecipes: true);
            var isReady = cellar.Recipes.UpgradeButton.Node.ActiveSelf;
            cellar.Close();
            return isReady;
        }
    }

    [Theory, InlineData(450, 800), InlineData(1280, 720)]
    public void A_tap_on_the_fuel_in_the_making_opens_its_recipe_once_there_is_an_album(int width, int height)
    {
        var save = Newcomer.SaveOn(1);
        save.SetString(OrdersKeys.FuelOrdersProgressSave, """{ "TotalOrdersAccepted": 5 }""");
        using var player = new Newcomer(save);
        player.Game.Runtime.Screen.Resize(width, height);
        player.Get<OrdersProgress>().SelectOrder(0);
        player.Ui.ShowWindowByFade<OrdersScreen>();
        var cellar = player.WaitFor<OrdersScreen>();
        var fuel = cellar.Craft.Ground.All<Button>().Single().Node;
        player.Tap(fuel);
        Assert.False(cellar.ShowsRecipes);
        player.Get<OrdersActivator>().RecipesGate.Open();
        player.TapTwice(fuel);
        player.Tap(cellar.RecipesTab.Node);
        Assert.Equal((true, player.Get<OrdersProgress>().Recipe), (cellar.ShowsRecipes, cellar.Recipes.Chosen));
    }

    [Fact]
    public void Larger_shelves_are_sold_one_after_the_other_until_there_is_none()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Get<GameStats>().Get(RewardId.CurrencyGem).Add(1_000_000);
        var (shelf, popup) = (player.Get<OrdersStorage>(), player.Ui.ShowWindowByFade<ShelfUpgradePopup>());
        player.Game.Play(1);
        while (shelf.UpgradePrice is { } price)
        {
            Assert.True(popup.IsOpened.CurrentValue);
            Assert.Equal($"{price}", popup.BuyButton.Node.All<Amount>().Single().Text);
            popup.BuyButton.Click();
            player.Game.Play(1);
        }
        Assert.False(popup.IsOpened.CurrentValue);
    }

    [Fact]
    public void Whoever_was_never_in_the_cellar_hears_nothing_of_its_end()
    {
        using var player = new Newcomer();
        player.Serve(("fuel_orders", false), ("fuel_orders_compensate", true));
        Assert.Equal((true, null), (player.Get<OrdersActivator>().IsClosed, player.Get<ClosingCompensator>().GetCompensation()));
    }

    [Fact]
    public void Whoever_had_nothing_rare_there_is_told_that_the_cellar_is_closed_and_gets_no_letter()
    {
        var save = Newcomer.SaveOn(1);
        save.SetString(OrdersKeys.FuelOrdersProgressSave, """{ "TotalOrdersAccepted": 5 }""");
        using var player = new Newcomer(save);
        player.Serve(("fuel_orders", false), ("fuel_orders_compensate", true));
        player.Get<ClosingCompensator>().GetCompensation()!.OnReceiveRewards();
        Assert.DoesNotContain(player.Get<LocalLetters>().All, letter => letter.ReasonId == "fuel_orders_compensation");
    }

    [Fact]
    public void A_slip_promises_what_the_better_recipe_pays()
    {
        var save = Newcomer.SaveOn(1);
        save.SetString(OrdersKeys.FuelOrdersProgressSave, """{ "TotalOrdersAccepted": 5 }""");
        using var player = new Newcomer(save);
        var (collection, balance) = (player.Get<OrdersCollection>(), player.Get<FuelOrdersBalanceProvider>());
        player.Ui.ShowWindowByFade<OrdersScreen>();
        var slips = player.WaitFor<OrdersScreen>().Offers;
        var before = Read();
        foreach (var recipe in player.Get<OrdersProgress>().Offers.Select(offer => balance.GetRecipe(offer.RecipeId)!))
            Improve(collection, recipe);
        Assert.All(before.Zip(Read()), slip => Assert.NotEqual(slip.First, slip.Second));

        string[] Read() => [.. slips.Slips.Select(slip => string.Join(' ', slip.Node.All<Label>().Select(label => label.Text)))];
    }

    [Fact]
    public void A_full_shelf_is_sold_for_an_hour_to_whoever_lacks_something_and_then_not_for_a_day()
    {
        var save = Newcomer.SaveOn(1);
        save.SetString(OrdersKeys.FuelOrdersProgressSave, """{ "TotalOrdersAccepted": 5 }""");
        using var player = new Newcomer(save);
        player.Game.Play(1.5);
        Assert.Null(player.Get<DeficitOffer>().Deal);
        player.Get<OrdersProgress>().SelectOrder(0);
        player.Ui.ShowWindowByFade<OrdersScreen>();
        player.Game.Play(1.5);
        // If he quits the game down there, the hour doesn't begin.
        player.Reload();
        var offer = player.Get<DeficitOffer>();
        player.Ui.ShowWindowByFade<OrdersScreen>();
        player.Game.Play(1.5);
        Assert.Null(offer.Deal);
        player.Ui.GetWindow<OrdersScreen>().CloseByFade();
        player.WaitFor<DeficitOfferPopup>();

        var deal = offer.Deal!;
        player.Get<MIAPManager>().BuyProductAsync(deal).Detach();
        player.Game.Play(.5);
        TestShop.Answer(TestCard.Good);
        player.Game.Play(3);
        Assert.Equal(deal.Rewards.Where(reward => reward.Type == RewardType.Order).Select(reward => reward.GetIntAmount()),
            Reagents.All.Select(player.Get<OrdersStorage>().GetAmount));
        Assert.Null(offer.Deal);

        player.Get<OrdersStorage>().Take(player.Get<OrdersProgress>().Recipe!, 0, 3);
        player.Pass(TimeSpan.FromHours(2));
        Assert.False(offer.TryBegin());
        Assert.Null(offer.Deal);
        player.Pass(TimeSpan.FromDays(2));
        Assert.False(offer.TryBegin());

        // When the cellar is closed for good, a letter brings his money back, and the worth of what is on the shelf.
        var shelf = player.Get<OrdersStorage>();
        var worth = 99 + 2 * shelf.GetAmount(OrderItemType.reagent_titan) + 3 * shelf.GetAmount(OrderItemType.reagent_zone51);
        player.Serve(("fuel_orders", false), ("fuel_orders_compensate", true));
        var owed = player.Get<ClosingCompensator>().GetCompensation()!;
        owed.OnReceiveRewards();
        var letter = player.Get<LocalLetters>().All.Single(letter => letter.ReasonId == "fuel_orders_compensation");
        Assert.Equal((false, 0, worth), (player.Get<OrdersActivator>().IsActive, owed.Rewards.Count, letter.Rewards.Single().GetIntAmount()));
        player.Serve(("fuel_orders", true), ("fuel_orders_compensate", false));
        Assert.Null(player.Get<ClosingCompensator>().GetCompensation());
        Assert.False(player.Get<OrdersActivator>().IsActive);
    }

    [Fact]
    public void Where_levels_ask_for_prestige_tokens_they_are_paid_with_the_level()
    {
        var save = Newcomer.SaveOn(2);
        save.SetInt(PrefKeys.OverallLevelNumber, 2);
        using var player = new Newcomer(save);
        Assert.False(player.Get<PrestigeTokens>().IsAsked);
        player.Serve(("rep_currency_requirement", true));
        var tokens = player.Get<GameStats>().Get(RewardId.CurrencyPrestigeToken);
        Assert.Equal(new(0, 4), player.Get<PrestigeTokens>().Progress.CurrentValue);

        // Nothing else is missing, so an arrow shows where to earn them.
        player.HearTheNews();
        player.Ui.ShowModeledWindowByFade<LevelUpPopup, LevelUpPopupModel>(new(2, [player.Get<PrestigeTokens>()], []));
        player.Game.Play(1);
        player.Tap("LEVEL UP");
        player.Close<LevelUpPopup>();
        Assert.NotEmpty(player.Ui.Overlay.All<UIArrow>(includeInactive: false));
        player.Ui.ShowWindowByFade<OrdersScreen>();
        player.Game.Play(1);
        Assert.Empty(player.Ui.Overlay.All<UIArrow>(includeInactive: false));

        tokens.Add(5);
        Assert.True(player.Get<PrestigeTokens>().Progress.CurrentValue.IsMet);
        player.Get<LevelUpPresenter>().LevelUp().Detach();
        Assert.Equal(1, tokens.CurrentAmount);
    }

    /// <summary>As far as ten of each piece go.</summary>
    static void Improve(OrdersCollection collection, OrderRecipe recipe)
    {
        for (var cell = 0; cell < recipe.Rarity.GetGrid().Cells; cell++)
            collection.AddFragments(recipe, cell, 10);
        while (collection.TryUpgrade(recipe)) { }
    }
}
