namespace Features;

/// <summary>What comes out of fuel chests: pieces of recipes.</summary>
public sealed class FuelOrdersChestsSection
{
    public List<FuelOrdersChestGradeEntry> Grades { get; private set; }

    public bool PityEnabled { get; private set; } = true;

    /// <summary>How much likelier chests hold pieces that the player lacks.</summary>
    public float PityMultiplier { get => PityEnabled ? field : 1; private set; }

    /// <summary>Chests hold no pieces of recipes that can't get any better.</summary>
    public bool ExcludeMaxLevelRecipes { get; private set; } = true;
    public FuelOrdersTutorialChest Tutorial { get; private set; }

    /// <summary>By grade: the gems that a chest pays to a player who has all that it could hold.</summary>
    public List<int> CompleteGems { get; private set; }

    /// <summary>The game's own entry, if the document has none.</summary>
    public FuelOrdersChestGradeEntry GetGrade(OrderRecipeRarity grade) =>
        Grades.Find(entry => entry.Grade == grade) ?? FuelOrdersBalanceData.Packaged.Chests.GetGrade(grade);

    public void Check(BalanceReport report)
    {
        report.Require(PityMultiplier > 0, "Chests: PityMultiplier must be positive.");
        report.Require(CompleteGems.Count == Enum.GetValues<OrderRecipeRarity>().Length && CompleteGems.TrueForAll(gems => gems > 0), "Chests: a grade has no CompleteGems.");
        foreach (var grade in Grades)
            grade.Check(report);
    }
}

/// <param name="FragmentCount">Pieces in each chest.</param>
public sealed record FuelOrdersChestGradeEntry(OrderRecipeRarity Grade, int FragmentCount, List<FuelOrdersChestRarityQuota> Rarities)
{
    public FuelOrdersChestRarityQuota? Find(OrderRecipeRarity rarity) => Rarities.Find(quota => quota.Rarity == rarity && quota.Max > 0);

    public void Check(BalanceReport report)
    {
        report.Require(FragmentCount > 0, $"Chests: grade '{Grade}' must drop at least one fragment.");
        report.Require(Rarities.Exists(quota => quota.Max > 0), $"Chests: grade '{Grade}' has no rarity quotas.");
        report.Require(Rarities.All(quota => quota.Weight >= 0 && quota.Min >= 0), $"Chests: grade '{Grade}' has a quota that can't be met.");
        report.Require(Rarities.Sum(quota => quota.Min) <= FragmentCount, $"Chests: grade '{Grade}' guarantees more fragments than the chest drops.");
    }
}

/// <param name="Min">The fewest pieces of this rarity in a chest.</param>
/// <param name="Max">The most of them. 0: none at all.</param>
public sealed record FuelOrdersChestRarityQuota(OrderRecipeRarity Rarity, float Weight, int Min, int Max);

/// <summary>The chest of the lesson about recipes.</summary>
public sealed record FuelOrdersTutorialChest
{
    public bool Enabled { get; init; } = true;
    public string RecipeId { get; init; } = "";
    public int FragmentsCount { get; init; }
    public bool IsOn => Enabled && FragmentsCount > 0;
}

/// <summary>Where fuel chests come from, besides orders.</summary>
public sealed class FuelOrdersChestSourcesSection
{
    public FuelOrdersLevelUpChest LevelUp { get; private set; }
    public List<FuelOrdersChapterChestOverride> Chapters { get; private set; } = [];
    public List<FuelOrdersShopChest> Shop { get; private set; }
}

/// <summary>For a finished level.</summary>
public sealed record FuelOrdersLevelUpChest
{
    public bool Enabled { get; init; } = true;
    public OrderRecipeRarity Grade { get; init; }
    public int Amount { get; init; }
    public bool IsOn => Enabled && Amount > 0;
}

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

/// <summary>So many chests for one price. Without one they aren't for sale.</summary>
public sealed record FuelOrdersShopChest
{
    public bool Enabled { get; init; } = true;
    public OrderRecipeRarity Grade { get; init; }
    public int Amount { get; init; } = 1;
    public int PriceGems { get; init; }
    public bool IsOn => Enabled && Amount > 0 && PriceGems > 0;
}
