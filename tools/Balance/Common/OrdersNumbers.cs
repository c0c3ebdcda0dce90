using Game;
using Robot;
using static Game.RewardId;

namespace Balance;

/// <summary>Fuel orders: what each recipe takes and pays, what the shelf holds, and all that helps where something is missing.</summary>
static class OrdersNumbers
{
    /// <summary>What the three stages of each recipe take: o octane, c cactus, w grease, t titanium, z crystals.</summary>
    static readonly (string Role, string Common, string Rare, string Epic)[] Recipes =
    [
        ("easy", "6o / 8o / 6o 4c", "12o / 8c / 3w", "20o / 12c / 5w 1t"),
        ("rep_farm", "5o / 8o / 5c", "10o 4c / 8c / 3w", "16o 8c / 6w / 3t"),
        ("economic", "8o / 6o 3c / 8o 2w", "14o / 8c 2w / 4w 1t", "20o 8c / 8w / 3t 1z"),
        ("generous", "10o / 6c / 6o 2w", "12o 6c / 5w / 2t", "24o / 8w 2t / 2z"),
        ("easy", "8o / 5c / 8o", "15o / 10c / 5w", "15c / 8w / 3t"),
        ("rep_farm", "6o 2c / 8o / 6c", "12o 5c / 5w / 2t", "20o 10c / 8w / 2t 1z"),
        ("economic", "10o / 8o 4c / 3w", "16o / 6w / 3t", "16c / 10w / 4t 1z"),
        ("premium", "12o / 8c / 4w", "12c / 8w / 4t", "12w / 6t / 3z"),
    ];

    static readonly Rarity[] Rarities =
    [
        new("Common", [2, 5, 10], 1, "workshop_card_common", recipe => recipe.Common),
        new("Rare", [5, 15, 30], 1.6, "workshop_card_rare", recipe => recipe.Rare),
        new("Epic", [10, 30, 90], 2.5, "workshop_card_epic", recipe => recipe.Epic),
    ];

    /// <summary>What a common recipe pays. Rarer ones pay more of everything but cards.</summary>
    static readonly Dictionary<string, (string Type, int Min, int Max)[]> Pay = new()
    {
        ["easy"] = [("money_secs", 48, 72), ("bourbon", 6, 12)],
        ["rep_farm"] = [("prestige_token", 3, 5), ("money_secs", 48, 72)],
        ["economic"] = [("money_secs", 90, 120), ("hammer", 1, 1)],
        ["generous"] = [("gems", 1, 2), ("bourbon", 6, 12), ("hammer", 1, 1)],
        ["premium"] = [("gems", 2, 4)],
    };

    static readonly string[] Reagents = ["reagent_octane", "reagent_cactus", "reagent_wd", "reagent_titan", "reagent_zone51"];

    /// <summary>The recipe that the player gets in the lesson about recipes.</summary>
    const string LessonRecipe = "Common_2";

    static readonly HashSet<string> Known = ["Common_1", "Common_3", "Common_4", "Common_5", "Common_6", "Common_7", "Common_8", "Rare_1", "Rare_2"];

    /// <summary>What passes and festivals give at these steps, in place of minutes of income and a chest for the crew.</summary>
    static readonly Dictionary<int, object> OnTheWay = new()
    {
        [1] = Reagent(OrderReagentOctane, 15), [6] = Reagent(OrderReagentCactus, 8), [10] = Rewards.Chest(ChestFuelEpic),
        [11] = Reagent(OrderReagentWd, 5), [16] = Reagent(OrderReagentTitan, 3), [21] = Reagent(OrderReagentZone51, 2),
    };

    public static object ToDocument() => new
    {
        Version = 1,
        SkipPriceBaseGems = 30,
        SkipPriceReferenceMinutes = 10,
        SkipPriceExponent = .6,
        MoneyIconThresholdsSeconds = new[] { 100, 200 },
        MissingReagentPrices = Each([.25, .5, 1, 1.5, 2], (item, price) => new { Item = item, PriceGems = price }),
        Storage = new
        {
            Capacities = Capacities(40, 25, 15, 10, 6),
            UpgradeLevels = new[]
            {
                new { Price = 150, Capacities = Capacities(60, 38, 23, 15, 9) },
                new { Price = 400, Capacities = Capacities(90, 56, 34, 23, 14) },
                new { Price = 800, Capacities = Capacities(135, 84, 50, 34, 20) },
            },
            OverflowPolicies = Overflowing("lte_stage", "battle_pass", "shop", "gem_purchase", "investor", "offer", "hybrid_event", "iap", "leaderboard", "compensation", "tutorial"),
        },
        OrderGeneration = new
        {
            RarityWeights = Weights("Rarity", ("Common", 30), ("Rare", 35), ("Epic", 35)),
            RoleWeights = Weights("Role", ("easy", 25), ("rep_farm", 15), ("economic", 25), ("premium", 10), ("generous", 25)),
            PoolSize = 3,
            AntiRepeatWindow = 1,
            GuardAffordableMin = 1,
            RarityDecay = .4,
            RepFarmBoost = 5,
        },
        Recipes = new { Recipes = All.Select(entry => new { RecipeId = entry.Id, Rarity = entry.Rarity.Name, entry.Role, StartUnlocked = Known.Contains(entry.Id), Stages = Stages(entry) }) },
        OrderRewards = new { Recipes = All.Select(entry => new { RecipeId = entry.Id, Slots = Slots(entry) }) },
        LevelUpTokens = new
        {
            // Players who have only just met the orders pay nothing yet.
            Levels = LevelTarget.All.Where(level => level.Round == 0 && level.Number > 1).Select(level => new { Level = level.Number, Tokens = (int)(2 * level.Days) }),
            LoopStartLevel = 0,
            LoopLength = Campaign.Levels.Count,
        },
        Chests = new
        {
            Grades = new[] { Chest("Common", 2, ("Common", 100, 0, 2)), Chest("Rare", 3, ("Common", 30, 0, 3), ("Rare", 70, 1, 3)),
                Chest("Epic", 5, ("Common", 15, 0, 5), ("Rare", 25, 1, 5), ("Epic", 60, 1, 5)) },
            PityMultiplier = 3,
            CompleteGems = new[] { 25, 50, 100 },
            Tutorial = new { RecipeId = LessonRecipe, FragmentsCount = 2 },
        },
        ChestSources = new
        {
            LevelUp = new { Grade = "Rare", Amount = 1 },
            Shop = new[] { new { Grade = "Common", PriceGems = 25 }, new { Grade = "Rare", PriceGems = 50 }, new { Grade = "Epic", PriceGems = 100 } },
        },
        Collection = new { MaxRecipeLevel = 6, RewardBonusPerLevel = .2, CopiesPerLevel = 1 },
        Ads = new { RvCutMinutes = 5, RerollDailyLimit = 0, TimerCutDailyLimit = 0 },
        Investor = new { LifetimeSeconds = 900, CooldownSeconds = 0, MaxGrant = 10, MaxShowsPerOrder = 3, MaxShowsPerStage = 1, Priority = Reagents.Reverse() },
        DeficitOffer = new
        {
            LifetimeMinutes = 60,
            CooldownMinutes = 1440,
            MaxPurchasesPerDay = 1,
            Variants = new[] { Store("reagents_big", "offer_199", 25, 2), Store("reagents_small", "offer_99", 8, 1) },
        },
        Shutdown = new { GemsPerUsd = 100, GemsPerReagentTitan = 2, GemsPerReagentZone51 = 3, GemsPerRecipeCardRare = 20, GemsPerRecipeCardEpic = 50 },
        LevelEvent = new
        {
            Scales = EventTarget.All.Select(target => new
            {
                EventType = target.Event.Type, RecipeShowcase = true,
                // Steps without a reward here keep their own, as do the rows that are bought.
                Tiers = Enumerable.Range(1, EventFolder.PassSteps).Select(step => OnTheWay.TryGetValue(step, out var reward) ? new { Rewards = new[] { reward, new { } } } : new { } as object),
            }),
        },
        HybridEvents = new
        {
            Events = new[] { HybridEventType.Barbecue_season, HybridEventType.Burning_fest }
                .Select(festival => new { EventType = festival, Rewards = OnTheWay.Select(step => new { Step = step.Key, Reward = step.Value }) }),
        },
        Access = new { EventOnlyItems = Array.Empty<string>() },
    };

    static IEnumerable<(string Id, string Role, Rarity Rarity, string Stages)> All =>
        from rarity in Rarities from recipe in Recipes.Index() select ($"{rarity.Name}_{recipe.Index + 1}", recipe.Item.Role, rarity, rarity.Stages(recipe.Item));

    static IEnumerable<object> Stages((string Id, string Role, Rarity Rarity, string Stages) recipe) =>
        recipe.Stages.Split(" / ").Zip(recipe.Rarity.Minutes, (stage, minutes) => new
        {
            Items = stage.Split(' ').Select(need => new { Item = Reagents.First(item => item.Split('_')[1][0] == need[^1]), Amount = int.Parse(need[..^1]) }),
            TimeSeconds = minutes * 60,
        });

    static IEnumerable<object> Slots((string Id, string Role, Rarity Rarity, string Stages) recipe)
    {
        foreach (var (type, min, max) in Pay[recipe.Role])
            yield return new { Type = type, Min = (int)Math.Round(min * recipe.Rarity.Factor), Max = (int)Math.Round(max * recipe.Rarity.Factor) };
        if (recipe.Role == "premium")
            yield return new { Type = recipe.Rarity.Card, Min = 1, Max = 1 };
    }

    static object Reagent(RewardId reagent, int amount) => Rewards.Of(reagent, RewardType.Order, $"{amount}");

    static IEnumerable<object> Each(double[] values, Func<string, double, object> make) => Reagents.Zip(values, make);

    static IEnumerable<object> Capacities(params double[] amounts) => Each(amounts, (item, amount) => new { Item = item, Capacity = amount });

    static IEnumerable<object> Overflowing(params string[] sources) => sources.Select(source => new { Source = source, Rule = "AllowOverflow" });

    static IEnumerable<object> Weights(string key, params (string Name, int Weight)[] weights) =>
        weights.Select(entry => new Dictionary<string, object> { [key] = entry.Name, ["Weight"] = entry.Weight });

    static object Chest(string grade, int count, params (string Rarity, int Weight, int Min, int Max)[] quotas) =>
        new { Grade = grade, FragmentCount = count, Rarities = quotas.Select(quota => new { quota.Rarity, quota.Weight, quota.Min, quota.Max }) };

    /// <summary>Fills the shelf so many times, and adds as many of the best fuel chests.</summary>
    static object Store(string id, string product, int deficit, int times) => new
    {
        Id = id, ProductId = product, MinDeficit = deficit,
        Items = new[] { ("octane", 40), ("cactus", 25), ("wd", 15), ("titan", 10), ("zone_51_part", 6), ("fuel_chest_epic", 1) }
            .Select(item => new { Type = item.Item1, Amount = item.Item2 * times }),
    };

    /// <param name="Minutes">How long the three stages take.</param>
    /// <param name="Factor">How many times as much it pays as a common recipe.</param>
    sealed record Rarity(string Name, int[] Minutes, double Factor, string Card, Func<(string Role, string Common, string Rare, string Epic), string> Stages);
}
