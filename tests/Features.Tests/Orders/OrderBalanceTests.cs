namespace Features.Tests;

/// <summary>What chance and documents may do to fuel orders.</summary>
public class OrderBalanceTests
{
    static readonly FuelOrdersBalanceData Packaged = FuelOrdersBalanceData.Packaged;

    [Fact]
    public void A_servers_numbers_hold_also_when_their_version_comes_by_itself()
    {
        using var player = new Newcomer();
        Assert.Equal((7, 7, 9), (Send(version: 2, price: 7), Send(version: 2, price: 8), Send(version: 3, price: 9)));

        double Send(int version, int price)
        {
            player.Serve(("fuel_orders_balance_version", version), ("fuel_orders_balance", $$"""{ "SkipPriceBaseGems": {{price}} }"""));
            return player.Get<FuelOrdersBalanceProvider>().Data.SkipPriceBaseGems;
        }
    }

    /// <summary>A wrong number, entry or section is replaced by the game's own. Everything else in the document counts.</summary>
    [Theory]
    [InlineData("\"SkipPriceBaseGems\":7", 7, 1)]
    [InlineData("\"SkipPriceBaseGems\":7,\"Collection\":{\"MaxRecipeLevel\":-1,\"CopiesPerLevel\":3}", 7, 3)]
    [InlineData("\"SkipPriceBaseGems\":7,\"Chests\":{\"Grades\":[{\"Grade\":\"Rare\",\"FragmentCount\":3,\"Rarities\":[]}]}", 7, 1)]
    [InlineData("\"SkipPriceBaseGems\":-1,\"Collection\":{\"CopiesPerLevel\":0},\"Ads\":\"none\"", 30, 1)]
    [InlineData("\"SkipPriceBaseGems\":7,\"Storage\":{\"UpgradeLevels\":[{\"Price\":150,\"Capacities\":[{\"Item\":\"reagent_octane\",\"Capacity\":1}]}]}", 7, 1)]
    public void A_slip_costs_only_its_own(string numbers, double price, int copies)
    {
        using var player = new Newcomer();
        using var log = new ErrorLog();
        player.Serve(("fuel_orders_balance", $$"""
            { "Version": 2, {{numbers}}, "DeficitOffer": { "Variants": [
                { "Id": "small", "ProductId": "offer_99", "MaxDeficit": 5, "Rarity": "Common", "Items": [{ "Type": "octane", "Amount": 2 }] }, { "Id": "none", "ProductId": "offer_99" },
                { "Id": "large", "ProductId": "offer_199", "MinDeficit": 6, "Items": [{ "Type": "octane", "Amount": 9 }] }] } }
            """));
        var data = player.Get<FuelOrdersBalanceProvider>().Data;
        Assert.Equal((price, 2, copies), (data.SkipPriceBaseGems, data.DeficitOffer.Variants.Count, data.Collection.CopiesPerLevel));
        Assert.Equal((60, "small", null, "large"), (data.Storage.GetCapacity(OrderItemType.reagent_octane, 1),
            data.DeficitOffer.Find(3, OrderRecipeRarity.Common)?.Id, data.DeficitOffer.Find(3, OrderRecipeRarity.Epic)?.Id, data.DeficitOffer.Find(6, OrderRecipeRarity.Common)?.Id));
        Assert.NotEmpty(data.Chests.GetGrade(OrderRecipeRarity.Rare).Rarities);
        Assert.All(log.Errors, error => Assert.StartsWith("fuel_orders_balance.", error));
    }

    /// <summary>A document that was written out whole has all its members, and most of them are empty.</summary>
    [Fact]
    public void What_a_document_leaves_empty_stays_as_it_is()
    {
        using var player = new Newcomer();
        player.Serve(("fuel_orders_balance", """
            { "Version": 2, "SkipPriceBaseGems": 7, "MoneyIconThresholdsSeconds": [], "MissingReagentPrices": [],
              "Storage": { "SlotPrices": [], "SlotLimit": 0, "Capacities": [], "UpgradeLevels": [], "OverflowPolicies": [] },
              "OrderGeneration": { "RarityWeights": [], "RoleWeights": [], "PoolSize": 0 }, "Recipes": { "Recipes": [] }, "OrderRewards": { "Recipes": [] },
              "LevelUpTokens": { "Levels": [], "LoopStartLevel": 18, "LoopLength": 18 },
              "ChestSources": { "LevelUp": null, "Chapters": [], "Shop": [] }, "Investor": { "Priority": [] },
              "DeficitOffer": { "LifetimeMinutes": 0, "CooldownMinutes": 0, "MaxPurchasesPerDay": 0, "MinDeficit": 0, "Variants": [] },
              "Shutdown": { "GemsPerUsd": 0, "GemsPerReagentTitan": 0, "GemsPerReagentZone51": 0, "GemsPerRecipeCardRare": 0, "GemsPerRecipeCardEpic": 0 },
              "LevelEvent": { "Scales": [] }, "HybridEvents": { "Enabled": true, "Events": [] }, "Access": { "EventOnlyItems": [] } }
            """));
        var data = player.Get<FuelOrdersBalanceProvider>().Data;
        Assert.Equal(Records.ToText(Packaged).Replace("\"Version\":1,\"SkipPriceBaseGems\":30", "\"Version\":2,\"SkipPriceBaseGems\":7"), Records.ToText(data));
    }

    [Fact]
    public void A_document_may_change_what_a_single_fuel_pays()
    {
        using var player = new Newcomer();
        player.Serve(("fuel_orders_balance", """
            { "Version": 2, "OrderRewards": { "Recipes": [{ "RecipeId": "Common_1", "Slots": [{ "Type": "gems", "Min": 3, "Max": 3 }] }] } }
            """));
        var pay = player.Get<FuelOrdersBalanceProvider>().Data.OrderRewards;
        Assert.Equal([new(OrderRewardType.gems, 3, 3)], pay.GetSlots("Common_1"));
        Assert.Equal(Packaged.OrderRewards.GetSlots("Common_2"), pay.GetSlots("Common_2"));
    }

    [Fact]
    public void Where_everybody_begins_with_rare_recipes_the_first_callers_ask_for_those()
    {
        const string stage = """{ "Items": [{ "Item": "reagent_octane", "Amount": 1 }], "TimeSeconds": 60 }""";
        using var player = new Newcomer();
        player.Serve(("fuel_orders_balance", $$"""
            { "Version": 2, "Recipes": { "Recipes": [{ "RecipeId": "Rare_1", "Rarity": "Rare", "StartUnlocked": true, "Stages": [{{stage}}, {{stage}}, {{stage}}] }] } }
            """));
        Assert.Equal(["Rare_1", "Rare_1", "Rare_1"], player.Get<OrdersProgress>().Offers.Select(offer => offer.RecipeId));
    }

    [Fact]
    public void Three_orders_differ_and_one_can_be_begun()
    {
        using var game = new SavedGame();
        var generator = new OrderOfferGenerator(Packaged.OrderGeneration);
        var recipes = Packaged.Recipes.Recipes;
        OfferCandidate[] candidates = [.. recipes.Index().Select(recipe => new OfferCandidate(recipe.Item, recipe.Index == 5, recipe.Index % 4))];
        for (var i = 0; i < 500; i++)
        {
            var drawn = generator.Draw(candidates, areQuestsDone: i % 2 == 0);
            Assert.Equal(3, drawn.Distinct().Count());
            Assert.Contains(recipes[5], drawn);
            Assert.DoesNotContain(drawn, recipe => recipes.IndexOf(recipe) % 4 < 2 && recipe != recipes[5]);
        }

        // Two recipes can't fill a set of three without one of them coming twice.
        Assert.Equal(3, generator.Draw(candidates[..2], areQuestsDone: false).Count);

        // Nor can two orders be begun if the shelf has enough for one recipe.
        var generous = new OrderOfferGenerator(Records.FromText<FuelOrdersGenerationSection>(
            Records.ToText(Packaged.OrderGeneration).Replace("\"GuardAffordableMin\":1", "\"GuardAffordableMin\":2")));
        Assert.Equal(2, generous.Draw(candidates, areQuestsDone: false).Count(recipe => recipe == recipes[5]));
    }

    [Theory]
    [InlineData(OrderRecipeRarity.Common)]
    [InlineData(OrderRecipeRarity.Rare)]
    [InlineData(OrderRecipeRarity.Epic)]
    public void A_fuel_chest_holds_what_it_promises_and_rather_what_is_missing(OrderRecipeRarity grade)
    {
        using var game = new SavedGame();
        var chest = Packaged.Chests.GetGrade(grade);
        var roller = new FuelFragmentRoller(chest, Packaged.Chests.PityMultiplier);
        (OrderRecipe Recipe, IReadOnlyList<int> Fragments)[] album =
            [.. Packaged.Recipes.Recipes.Select(recipe => (recipe, (IReadOnlyList<int>)[.. Enumerable.Range(0, recipe.Rarity.GetGrid().Cells).Select(cell => cell % 2)]))];
        var drops = Enumerable.Range(0, 400).SelectMany(_ =>
        {
            var pieces = roller.Roll(album);
            Assert.Equal(chest.FragmentCount, pieces.Count);
            Assert.All(chest.Rarities, quota => Assert.InRange(pieces.Count(piece => piece.Recipe.Rarity == quota.Rarity), quota.Min, quota.Max));
            return pieces;
        }).ToArray();
        Assert.True(drops.Count(piece => piece.Cell % 2 == 0) > drops.Length * .6);
    }
}
