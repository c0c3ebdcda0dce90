namespace Features;

/// <summary>What comes out of fuel chests: pieces of recipes.</summary>
public sealed class FuelOrdersChestsSection
{
    public List<FuelOrdersChestGradeEntry> Grades { get; private set; }

    public bool PityEnabled { get; private set; } = true;

    /// <summary>How much likelier a piece is that the player lacks.</summary>
    public float PityMultiplier { get => PityEnabled ? field : 1; private set; }

    /// <summary>What can't get any better takes no pieces.</summary>
    public bool ExcludeMaxLevelRecipes { get; private set; } = true;
    public FuelOrdersTutorialChest Tutorial { get; private set; }

    public FuelOrdersChestGradeEntry GetGrade(OrderRecipeRarity grade) => Grades.First(entry => entry.Grade == grade);

    public void Check(BalanceReport report, FuelOrdersBalanceData data)
    {
        report.Require(PityMultiplier > 0, "Chests: PityMultiplier must be positive.");
        var recipes = data.Recipes.Recipes;
        report.Require(recipes.Exists(recipe => recipe.RecipeId == Tutorial.RecipeId && !recipe.StartUnlocked) && Tutorial.FragmentsCount > 0,
            $"Chests: the tutorial chest points at '{Tutorial.RecipeId}', which nobody has to find.");
        report.RequireUnique(Grades.Select(entry => entry.Grade), "Chests");
        foreach (var grade in Enum.GetValues<OrderRecipeRarity>())
            if (report.Require(Grades.Exists(entry => entry.Grade == grade), $"Chests: the '{grade}' grade has no row."))
                GetGrade(grade).Check(report);
        var reachable = Grades.SelectMany(entry => entry.Rarities).Where(quota => quota.Max > 0 && quota.Weight > 0).Select(quota => quota.Rarity).ToHashSet();
        foreach (var recipe in recipes.Where(recipe => !reachable.Contains(recipe.Rarity)))
            report.AddError($"Recipes: '{recipe.RecipeId}' can never drop, no chest grade rolls the '{recipe.Rarity}' rarity.");
        report.RequireUnique(data.ChestSources.Shop.Select(slot => slot.Grade), "ChestSources");
        report.Require(data.ChestSources.Shop.All(slot => slot.PriceGems > 0), "ChestSources: a shop slot has a non-positive PriceGems.");
        report.RequireUnique(data.ChestSources.Chapters.Select(chest => (chest.Chapter, chest.Reward)), "ChestSources");
        report.Require(data.ChestSources.Chapters.All(chest => chest is { Chapter: >= 0, Reward: >= 0, Amount: > 0 }), "ChestSources: a chapter's chest has no place or no amount.");
        report.Require(data.ChestSources.LevelUp.Amount >= 0, "ChestSources: LevelUp has a negative Amount.");
    }
}

/// <param name="FragmentCount">Pieces in each chest.</param>
public sealed record FuelOrdersChestGradeEntry(OrderRecipeRarity Grade, int FragmentCount, List<FuelOrdersChestRarityQuota> Rarities)
{
    public FuelOrdersChestRarityQuota? Find(OrderRecipeRarity rarity) => Rarities.Find(quota => quota.Rarity == rarity && quota.Max > 0);

    public void Check(BalanceReport report)
    {
        report.Require(FragmentCount > 0, $"Chests: grade '{Grade}' must drop at least one fragment.");
        report.RequireUnique(Rarities.Select(quota => quota.Rarity), $"Chests: grade '{Grade}'");
        report.Require(Rarities.All(quota => quota.Weight >= 0 && quota.Min >= 0 && quota.Max >= quota.Min), $"Chests: grade '{Grade}' has a quota that can't be met.");
        report.Require(Rarities.Sum(quota => quota.Min) <= FragmentCount, $"Chests: grade '{Grade}' guarantees more fragments than the chest drops.");
        report.Require(Rarities.Sum(quota => quota.Max) >= FragmentCount, $"Chests: grade '{Grade}' caps the rarities below what the chest drops.");
    }
}

/// <param name="Min">So many are sure,</param>
/// <param name="Max">and there are never more. 0: none at all.</param>
public sealed record FuelOrdersChestRarityQuota(OrderRecipeRarity Rarity, float Weight, int Min, int Max);

/// <summary>The chest of the lesson about recipes.</summary>
public sealed record FuelOrdersTutorialChest(string RecipeId, int FragmentsCount);

/// <summary>Where fuel chests come from, besides orders.</summary>
public sealed class FuelOrdersChestSourcesSection
{
    public FuelOrdersLevelUpChest LevelUp { get; private set; }
    public List<FuelOrdersChapterChestOverride> Chapters { get; private set; } = [];
    public List<FuelOrdersShopChest> Shop { get; private set; }
}

public sealed record FuelOrdersLevelUpChest(OrderRecipeRarity Grade, int Amount);

/// <summary>A chest for a chapter of the level's quests. Chapters and the rewards in them are counted from 0.</summary>
public sealed record FuelOrdersChapterChestOverride
{
    public int Chapter { get; init; }
    public int Reward { get; init; }
    public OrderRecipeRarity Grade { get; init; }
    public int Amount { get; init; } = 1;
    public FuelChapterChestMode Mode { get; init; }
}

/// <summary>Whether a chest comes in place of the chapter's reward, or with it.</summary>
public enum FuelChapterChestMode { Replace, Add }

public sealed record FuelOrdersShopChest(OrderRecipeRarity Grade, int PriceGems);
