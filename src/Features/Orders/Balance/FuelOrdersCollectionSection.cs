namespace Features;

/// <summary>How recipes get better.</summary>
public sealed class FuelOrdersCollectionSection
{
    /// <summary>A document says 0 where recipes get better without an end.</summary>
    public int MaxRecipeLevel { get => field == 0 ? int.MaxValue : field; private set; }

    /// <summary>For each level above the first.</summary>
    public float RewardBonusPerLevel { get; private set; }

    /// <summary>The same for prestige tokens. Below 0, they grow like everything else.</summary>
    public float TokenRewardBonusPerLevel { get; private set; } = -1;

    /// <summary>Pieces of each cell that a level takes.</summary>
    public int CopiesPerLevel { get; private set; }

    public RecipeScale GetScale(int level) =>
        new(1 + RewardBonusPerLevel * Math.Max(0, level - 1), 1 + (TokenRewardBonusPerLevel < 0 ? RewardBonusPerLevel : TokenRewardBonusPerLevel) * Math.Max(0, level - 1));

    public void Check(BalanceReport report)
    {
        report.Require(MaxRecipeLevel >= 0, "Collection: MaxRecipeLevel must be non-negative.");
        report.Require(RewardBonusPerLevel >= 0, "Collection: RewardBonusPerLevel must be non-negative.");
        report.Require(CopiesPerLevel > 0, "Collection: CopiesPerLevel must be at least one.");
    }
}

/// <summary>What a recipe's level makes of its rewards.</summary>
public readonly record struct RecipeScale(float Rewards, float Tokens);

/// <summary>What commercials do for orders.</summary>
/// <param name="RvCutMinutes">How many minutes a commercial cuts off a stage. 0: there are no such commercials.</param>
/// <param name="RerollDailyLimit">0: as often as one likes.</param>
/// <param name="TimerCutDailyLimit">0: as often as one likes.</param>
public sealed record FuelOrdersAdsSection(int RvCutMinutes, int RerollDailyLimit, int TimerCutDailyLimit);

/// <summary>What everything is worth in gems when fuel orders are closed for good.</summary>
public sealed record FuelOrdersShutdownSection(
    double GemsPerUsd, double GemsPerReagentTitan, double GemsPerReagentZone51, double GemsPerRecipeCardRare, double GemsPerRecipeCardEpic)
{
    /// <summary>With the other's rates where these aren't above 0.</summary>
    public FuelOrdersShutdownSection Or(FuelOrdersShutdownSection other)
    {
        return new(
            Rate(GemsPerUsd, other.GemsPerUsd), Rate(GemsPerReagentTitan, other.GemsPerReagentTitan), Rate(GemsPerReagentZone51, other.GemsPerReagentZone51),
            Rate(GemsPerRecipeCardRare, other.GemsPerRecipeCardRare), Rate(GemsPerRecipeCardEpic, other.GemsPerRecipeCardEpic));

        static double Rate(double own, double other) => own > 0 ? own : other;
    }
}
