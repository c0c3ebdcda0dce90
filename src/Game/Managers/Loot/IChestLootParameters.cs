namespace Game;

/// <summary>What a kind of chest holds, on every level.</summary>
public interface IChestLootParameters
{
    /// <summary>The least bourbon.</summary>
    LootCurve Bourbon { get; }

    /// <summary>The most bourbon is so many times the least.</summary>
    float YBourbon { get; }

    /// <summary>What the chest holds as its bourbon: events have currencies of their own.</summary>
    ManagerResourceType ManagerResourceType { get; }

    /// <summary>The number of all cards.</summary>
    LootCurve Duplicates { get; }

    /// <summary>Over how many managers they are spread at most.</summary>
    int MaxCards { get; }

    /// <summary>The share of the cards, from 0 to 1, whose rarity is promised.</summary>
    float GuaranteedCardsPercent { get; }

    /// <summary>How that share is split. The first are served first.</summary>
    IReadOnlyList<Pair<ManagerRarity, float>> GuaranteedCardWeights { get; }

    /// <summary>The chances of each other card.</summary>
    IReadOnlyList<Pair<ManagerRarity, float>> RandomCardWeights { get; }

    /// <summary>What it holds for the season's event, whichever runs.</summary>
    IReadOnlyList<Pair<ManagerResourceType, int>> EventLoot { get; }

    /// <summary>It shows the two fixed amounts in place of the curves.</summary>
    bool IsSpecialLoot { get; }

    int FixedBourbonAmount { get; }
    IReadOnlyList<Pair<ManagerRarity, int>> CardsAmount { get; }
}

/// <summary>An amount that grows from level to level, ever more slowly: it is C on level E, counted from 1, and approaches A.</summary>
/// <param name="B">The same as A, unless the curve is to be shifted.</param>
/// <param name="D">How fast; below 0.</param>
public readonly record struct LootCurve(float A, float B, float C, float D, float E)
{
    /// <param name="level">From 0.</param>
    public int At(int level) => Math.Max(0, Exactly(level));

    /// <summary>Below 0 on some level of the campaign, as with a forgotten A or the minus of D: such a chest would take from the player.</summary>
    public bool IsBroken => Math.Min(Exactly(0), Exactly(Campaign.Levels.Count - 1)) < 0;

    int Exactly(int level) => (int)MathF.Round(A - (B - C) * MathF.Exp(D * (level + 1 - E)));
}

static class ChestLootChecks
{
    /// <summary>A column that a server leaves out is 0. That may empty a chest, or let it take from the player.</summary>
    public static void CheckLoot(this BalanceReport report, LootBoxType chest, IChestLootParameters loot)
    {
        var last = Campaign.Levels.Count - 1;
        report.Require(!loot.Bourbon.IsBroken && !loot.Duplicates.IsBroken, $"the chest {chest} would hold less than nothing");
        report.Require(loot.IsSpecialLoot || loot.Bourbon.At(last) + loot.Duplicates.At(last) + loot.EventLoot.Count > 0, $"the chest {chest} is empty");
        report.Require(loot.GuaranteedCardsPercent is >= 0 and <= 1, $"the chest {chest} promises more than all of its cards");
    }
}
