namespace Features;

/// <summary>Which orders come together.</summary>
public sealed class FuelOrdersGenerationSection
{
    public List<FuelOrdersRarityWeight> RarityWeights { get; private set; }
    public List<FuelOrdersRoleWeight> RoleWeights { get; private set; }
    public int PoolSize { get; private set; }

    /// <summary>A recipe isn't offered again for so many sets after the next. 0: it may come again at once.</summary>
    public int AntiRepeatWindow { get; private set; }

    /// <summary>So many orders of a set can be begun at once, if any recipe can.</summary>
    public int GuardAffordableMin { get; private set; }

    /// <summary>What is left of a rarity's weight once it has come up in the set.</summary>
    public float RarityDecay { get; private set; }

    /// <summary>How much more often recipes for tokens come once the level's quests are done.</summary>
    public float RepFarmBoost { get; private set; }

    public float GetWeight(OrderRecipeRarity rarity) => RarityWeights.Find(entry => entry.Rarity == rarity)?.Weight ?? 0;

    public float GetWeight(OrderRecipeRole role, bool areQuestsDone) =>
        (RoleWeights.Find(entry => entry.Role == role)?.Weight ?? 0) * (areQuestsDone && role == OrderRecipeRole.rep_farm ? RepFarmBoost : 1);

    public void Check(BalanceReport report)
    {
        report.Require(PoolSize > 0, "OrderGeneration: PoolSize must be positive.");
        report.Require(RarityDecay is > 0 and <= 1, "OrderGeneration: RarityDecay must be above zero and at most one.");
        report.Require(RepFarmBoost >= 1, "OrderGeneration: RepFarmBoost must be at least one.");
        report.Require(RarityWeights.All(entry => entry.Weight >= 0) && RarityWeights.Any(entry => entry.Weight > 0), "OrderGeneration: total rarity weight is zero.");
        report.Require(RoleWeights.All(entry => entry.Weight >= 0) && RoleWeights.Any(entry => entry.Weight > 0), "OrderGeneration: total role weight is zero.");
    }
}

public sealed record FuelOrdersRarityWeight(OrderRecipeRarity Rarity, float Weight);

public sealed record FuelOrdersRoleWeight(OrderRecipeRole Role, float Weight);
