using Events;
using static Game.RewardId;

namespace Features.Tests;

/// <summary>What fuel orders and live events have to do with each other.</summary>
public class OrderEventTests
{
    static readonly Reward Free = new(CurrencyGem, RewardType.Currency, 1), Paid = new(CurrencyGem, RewardType.Currency, 7);
    static readonly LevelEventBattlePassTier[] Stock = [.. Enumerable.Range(1, 20).Select(step => new LevelEventBattlePassTier(step * 100, [Free, Paid]))];

    [Fact]
    public void Events_pay_reagents_and_fuel_chests_to_whoever_has_orders()
    {
        using var player = new Newcomer();
        Assert.Empty(Tiers());
        Assert.Equal([Free, Paid], player.Get<ILadderRewards>().Change([Free, Paid], HybridEventType.Burning_fest, 1));

        player.Get<OrdersActivator>().OrdersGate.Open();
        var tiers = Tiers();
        Assert.Equal(Stock.Select(tier => tier.SoftRequired), tiers.Select(tier => tier.SoftRequired));
        Assert.All(tiers, tier => Assert.Equal(Paid, tier.Rewards[1]));
        Assert.Equal((OrderReagentOctane, Free.ID, ChestFuelEpic), (tiers[0].Rewards[0].ID, tiers[1].Rewards[0].ID, tiers[9].Rewards[0].ID));
        Assert.All(tiers, tier => Assert.False(player.Get<RewardService>().IsRewardBlocked(tier.Rewards[0])));
        Assert.Equal([OrderReagentOctane, Paid.ID], player.Get<ILadderRewards>().Change([Free, Paid], HybridEventType.Burning_fest, 1).Select(reward => reward.ID));
        // What is sold stays what it is, and so does the length of an event's pass.
        Assert.Equal(Paid.ID, player.Get<ILadderRewards>().Change([Paid.AsBought()], HybridEventType.Burning_fest, 1).Single().ID);
        Assert.Equal(Stock[..5], Tiers([.. Stock, .. Stock[..5]]).Skip(20));
        Assert.Equal([OrderReagentOctane, Free.ID, Free.ID], Tiers(Stock[..3]).Select(tier => tier.Rewards[0].ID));

        // What events pay finds room on a full shelf, too.
        player.Reload();
        var (shelf, paid) = (player.Get<OrdersStorage>(), player.Get<Barbecue>().Steps[0].Rewards.Append(Tiers()[0].Rewards[0]).Where(reward => reward.ID == OrderReagentOctane));
        shelf.Add(OrderItemType.reagent_octane, int.MaxValue / 2, OrderRewards.Source);
        Assert.Equal([0, 0], paid.Select(shelf.GetSurplus));

        IReadOnlyList<LevelEventBattlePassTier> Tiers(LevelEventBattlePassTier[]? stock = null) =>
            player.Get<IBattlePassTiersProvider>().GetTiers(LevelEventType.Tanks, stock ?? Stock);
    }

    [Fact]
    public void A_misspelt_reward_on_a_ladder_costs_only_itself()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Serve(("fuel_orders_balance", """
            { "Version": 2, "HybridEvents": { "Events": [{ "EventType": "Barbecue_season", "Rewards": [
                { "Step": 1, "Reward": { "Par0": "OrderReagentWd", "Par1": "Order", "Par2": "9" } }, { "Step": 2, "Reward": { "Par0": "CurrencyGemm", "Par1": "Currency", "Par2": "9" } }] }] } }
            """));
        player.Get<OrdersActivator>().OrdersGate.Open();
        Assert.Equal([OrderReagentWd, Free.ID], new[] { 1, 2 }.Select(step => player.Get<ILadderRewards>().Change([Free], HybridEventType.Barbecue_season, step).Single().ID));
    }

    [Fact]
    public void Each_run_of_an_event_shows_one_recipe_that_the_player_lacks()
    {
        var save = Newcomer.SaveOn(1);
        save.SetString(OrdersKeys.FuelOrdersProgressSave, """{ "TotalOrdersAccepted": 5 }""");
        using var player = new Newcomer(save);
        var (orders, collection) = (player.Get<OrdersProgress>(), player.Get<OrdersCollection>());
        orders.RefreshShowcase(null);
        Assert.DoesNotContain(orders.Offers, offer => offer.IsShowcase);

        orders.RefreshShowcase(7);
        var shown = orders.Offers.Single(offer => offer.IsShowcase);
        var recipe = player.Get<FuelOrdersBalanceProvider>().GetRecipe(shown.RecipeId)!;
        Assert.Equal((OrderRecipeRarity.Epic, 0), (recipe.Rarity, collection.GetLevel(recipe)));
        Assert.False(orders.SelectOrder(orders.Offers.ToList().IndexOf(shown)));
        orders.RefreshShowcase(7);
        Assert.Contains(shown, orders.Offers);

        // The advertised recipe goes with the event, and doesn't come back for the same run.
        orders.RefreshShowcase(null);
        orders.RefreshShowcase(7);
        Assert.Equal((3, 3), (orders.Offers.Count, orders.Offers.Select(offer => offer.RecipeId).Distinct().Count()));
        Assert.DoesNotContain(orders.Offers, offer => offer.IsShowcase);
        orders.RefreshShowcase(8);
        Assert.Contains(orders.Offers, offer => offer.IsShowcase);

        // Unless nobody could tell whether the event was still on.
        orders.RefreshShowcase(null, areEventsKnown: false);
        Assert.DoesNotContain(orders.Offers, offer => offer.IsShowcase);
        orders.RefreshShowcase(8);
        Assert.Contains(orders.Offers, offer => offer.IsShowcase);
    }

    /// <summary>Without a connection, nothing is known of events, and a tip says so.</summary>
    [Fact]
    public void Whoever_asks_for_a_recipe_is_shown_the_door_of_the_event_that_has_pieces()
    {
        var save = Newcomer.SaveOn(4);
        save.SetString(OrdersKeys.FuelOrdersProgressSave, """{ "TotalOrdersAccepted": 5 }""");
        using var backend = new OwnBackend { IsAway = true };
        using var player = backend.Open(save);
        player.Get<OrdersActivator>().OrdersGate.Open();
        player.Get<OrdersActivator>().RecipesGate.Open();
        Assert.False(player.Get<WayToEvents>().Follow(player.Ui.GetWindow<GameScreen>().Rect));
        player.Game.Play(.5);
        Assert.Equal("check_internet".Localized(), player.Tip.Replace('\n', ' '));

        backend.IsAway = false;
        player.Begin("Level Event (Tanks)");
        player.Ui.ShowWindowByFade<OrdersScreen>();
        player.Game.Play(2);
        player.Tap(player.Open<OrdersScreen>()!.Offers.Slips[2].Node);
        player.Tap("DETOURS");
        player.Game.Play(2);
        Assert.IsType<DetoursScreen>(player.Ui.OpenedWindows[^1]);
        Assert.Contains(player.Ui.Overlay.All<Label>(includeInactive: false), label => label.Text == "detours_wanted".Localized());
        player.Tap("MY TURN!");
        player.Game.EnterLevel();
        Assert.Equal("tanks_playground", player.Get<Whereabouts>().Event?.Id);
    }

    [Fact]
    public void An_event_that_begins_changes_one_slip_and_not_the_players_choice()
    {
        var save = Newcomer.SaveOn(4);
        save.SetString(OrdersKeys.FuelOrdersProgressSave, """{ "TotalOrdersAccepted": 5 }""");
        using var backend = new OwnBackend();
        using var player = backend.Open(save);
        player.Get<OrdersActivator>().OrdersGate.Open();
        player.Get<OrdersActivator>().RecipesGate.Open();
        player.Ui.ShowWindowByFade<OrdersScreen>();
        player.Game.Play(2);
        var (orders, slips) = (player.Get<OrdersProgress>(), player.Open<OrdersScreen>()!.Offers);
        player.Tap(slips.Slips[0].Node);
        var chosen = orders.Offers[0].RecipeId;
        player.Begin("Level Event (Tanks)");
        player.Game.Play(2);
        Assert.True(orders.Offers[2].IsShowcase);
        player.Tap("ACCEPT");
        Assert.Equal(chosen, orders.Current!.RecipeId);
    }

    [Fact]
    public void A_chapter_of_quests_brings_fuel_chests_and_without_fuel_orders_no_quest_brings_reagents()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        player.Get<OrdersCollection>().AddFragments(player.Get<FuelOrdersBalanceProvider>().GetRecipe("Common_2")!, 0, 1);
        player.Serve(("fuel_orders_balance", """
            { "Version": 2, "ChestSources": { "Chapters": [{ "Chapter": 1, "Reward": 0, "Grade": "Rare" }, { "Chapter": 1, "Reward": 2, "Grade": "Epic", "Mode": "Add" }] } }
            """));
        var chapter = Chapters()[1];
        Assert.Equal((ChestFuelRare, ChestFuelEpic), (chapter.Rewards[0].ID, chapter.Extras[2].ID));
        Assert.Contains(Quests(), quest => quest.Reward.Type == RewardType.Order);

        player.Serve(("fuel_orders", false), ("fuel_orders_compensate", true));
        Assert.DoesNotContain(Quests(), quest => quest.Reward.Type == RewardType.Order);

        IReadOnlyList<QuestChapter> Chapters() => player.Get<LevelQuestChapters>().Config.Chapters;
        IEnumerable<QuestDefinition> Quests() => Chapters().SelectMany(part => part.Quests);
    }

    /// <summary>Chests that the document doesn't list aren't sold, and none is free.</summary>
    [Fact]
    public void Fuel_chests_are_sold_as_the_document_says()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Serve(("fuel_orders_balance", """
            { "Version": 2, "ChestSources": { "LevelUp": { "Enabled": false }, "Shop": [{ "Grade": "Common", "PriceGems": 30, "Amount": 2 }, { "Grade": "Rare", "PriceGems": 40, "Enabled": false }] } }
            """));
        player.Get<OrdersActivator>().OrdersGate.Open();
        player.Get<OrdersActivator>().RecipesGate.Open();
        var chests = player.Get<FuelChests>();
        Assert.Equal([new(LootBoxType.fuel_chest_common, 30, 2), null, null], Enum.GetValues<OrderRecipeRarity>().Select(chests.FindWare));
        Assert.DoesNotContain(player.Get<IEnumerable<IExtraRewards>>().SelectMany(extra => extra.GetRewards(RewardSource.LevelUp)), reward => reward.ID == ChestFuelRare);
    }

    [Fact]
    public void A_document_limits_the_investor_and_what_a_recipes_level_does_for_tokens()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Serve(("fuel_orders_balance", """
            { "Version": 2, "Collection": { "TokenRewardBonusPerLevel": 0 }, "Chests": { "PityEnabled": false },
              "Investor": { "MaxGrants": [{ "Item": "reagent_wd", "Amount": 2 }], "StageShows": [{ "Stage": 2, "MaxShows": 0 }] } }
            """));
        var numbers = player.Get<FuelOrdersBalanceProvider>().Data;
        Assert.Equal((new RecipeScale(1.4f, 1), 1), (numbers.Collection.GetScale(3), numbers.Chests.PityMultiplier));
        Assert.Equal((2, 10, 1, 0), (numbers.Investor.GetMaxGrant(OrderItemType.reagent_wd), numbers.Investor.GetMaxGrant(OrderItemType.reagent_octane),
            numbers.Investor.GetMaxShows(1), numbers.Investor.GetMaxShows(2)));
    }
}
