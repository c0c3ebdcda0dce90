namespace Features;

/// <summary>How many prestige tokens a level wants to see before it lets the player go.</summary>
public sealed class FuelOrdersLevelTokensSection
{
    public List<FuelOrdersLevelTokenPrice> Levels { get; private set; }

    /// <summary>The prices repeat from this level on.</summary>
    public int LoopStartLevel { get; private set; }
    public int LoopLength { get; private set; }

    public int GetPrice(int level)
    {
        var priced = level < LoopStartLevel ? level : LoopStartLevel + (level - LoopStartLevel) % LoopLength;
        return Levels.Find(entry => entry.Level == priced)?.Tokens ?? 0;
    }

    public void Check(BalanceReport report)
    {
        report.Require(Levels.All(entry => entry.Tokens >= 0), "LevelUpTokens: a level has a negative price.");
        report.Require(LoopLength > 0, "LevelUpTokens: LoopLength must be at least one.");
    }
}

public sealed record FuelOrdersLevelTokenPrice(int Level, int Tokens);
