using LiveOps;

namespace Offers;

/// <summary>What buttons and windows say about a piggy bank.</summary>
static class PiggyTexts
{
    /// <summary>Null for a piggy bank that stays.</summary>
    public static TimeSpan? TimeLeft(this PiggyStateDetail piggy, Clock clock) =>
        piggy.EndTime - clock.UtcNow is { TotalDays: < 365 } left ? left : null;

    /// <summary>The key of what the pig says when it is tapped.</summary>
    public static string Tip(this PiggyStateDetail piggy) => piggy.Gems >= piggy.Bundle.MaxGems ? "piggy_full" : piggy.CanBuy ? "piggy_more" : "piggy_fill";
}
