namespace Features;

/// <summary>All numbers that cars of one rarity have in common. Levels and stars count from 1.</summary>
public sealed record AutoparkRarityBalance
{
    public required AutoparkCarRarity Rarity { get; init; }

    /// <summary>How many stars a new car has.</summary>
    public int StartStars { get; init; } = 1;

    /// <summary>How far a car can be levelled with each number of stars.</summary>
    public required IReadOnlyList<int> MaxLevelByStars { get; init; }

    /// <summary>Parts from each level to the next.</summary>
    public required IReadOnlyList<int> UpgradeCosts { get; init; }

    /// <summary>Copies for each star after those of a new car.</summary>
    public required IReadOnlyList<int> StarCosts { get; init; }

    /// <summary>The rarities whose copies pay for the first of these stars. All others take copies of the car itself.</summary>
    public IReadOnlyList<AutoparkCarRarity> FirstStarsFodder { get; init; } = [];

    /// <summary>How likely a visitor comes in a car of this rarity.</summary>
    public required float BaseSpawnChance { get; init; }
    public float SpawnChancePerLevel { get; init; }

    /// <summary>How likely a chest holds this rarity, against the weights of the others.</summary>
    public required float ChestWeight { get; init; }

    /// <summary>What a visit is multiplied by.</summary>
    public required float BaseProfit { get; init; }
    public float ProfitPerLevel { get; init; }

    /// <summary>The player's level from which on chests hold this rarity.</summary>
    public int UnlockLevel { get; init; }

    /// <summary>As soon as chests may hold this rarity, the next one does, unless the player has such a car.</summary>
    public bool IsFirstGuaranteed { get; init; }

    public int MaxStars => MaxLevelByStars.Count;

    public int GetMaxLevel(int stars) => MaxLevelByStars[Math.Clamp(stars, 1, MaxStars) - 1];
    public int GetUpgradeCost(int level) => UpgradeCosts[level - 1];
    public int GetStarCost(int stars) => StarCosts[stars - StartStars];
    public AutoparkCarRarity GetStarFodder(int stars) => stars - StartStars is >= 0 and var star && star < FirstStarsFodder.Count ? FirstStarsFodder[star] : Rarity;
    public float GetSpawnChance(int level) => Math.Max(0, BaseSpawnChance + SpawnChancePerLevel * (level - 1));
    public float GetProfit(int level) => BaseProfit + ProfitPerLevel * (level - 1);

    internal void Check(BalanceReport report)
    {
        if (!report.Require(MaxStars > 0, $"{Rarity}: no max levels"))
            return;
        report.Require(StartStars >= 1, $"{Rarity}: start stars {StartStars} are below 1");
        report.Require(StartStars <= MaxStars, $"{Rarity}: start stars {StartStars} are above the max stars {MaxStars}");
        for (var i = 0; i < MaxStars; i++)
            report.Require(MaxLevelByStars[i] > (i == 0 ? 0 : MaxLevelByStars[i - 1]), $"{Rarity}: max level {MaxLevelByStars[i]} with {i + 1} stars is not above the previous one");
        var stars = Math.Max(0, MaxStars - StartStars);
        report.Require(UpgradeCosts.Count == MaxLevelByStars[^1] - 1, $"{Rarity}: {UpgradeCosts.Count} upgrade costs, {MaxLevelByStars[^1] - 1} expected");
        report.Require(StarCosts.Count == stars, $"{Rarity}: {StarCosts.Count} star costs, {stars} expected");
        report.Require(FirstStarsFodder.Count <= stars, $"{Rarity}: {FirstStarsFodder.Count} first stars fodder, only {stars} stars to add");
        report.Require(!FirstStarsFodder.Contains(Rarity), $"{Rarity}: own rarity in the first stars fodder, own duplicates go after the list");
        report.Require(UpgradeCosts.All(cost => cost > 0), $"{Rarity}: upgrade costs have non-positive values");
        report.Require(StarCosts.All(cost => cost > 0), $"{Rarity}: star costs have non-positive values");
        report.Require(float.Min(BaseSpawnChance, SpawnChancePerLevel) >= 0, $"{Rarity}: a spawn chance is negative");
        report.Require(ChestWeight >= 0, $"{Rarity}: the chest weight is negative");
        report.Require(BaseProfit >= 1 && ProfitPerLevel >= 0, $"{Rarity}: the car costs its owner money");
        report.Require(UnlockLevel >= 0, $"{Rarity}: the unlock level is negative");
    }
}
