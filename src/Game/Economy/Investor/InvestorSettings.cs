namespace Game;

/// <summary>How often the investor comes and what he pays.</summary>
public sealed record InvestorSettings
{
    /// <summary>The investor's reward, in seconds of income.</summary>
    public double RewardSeconds { get; init; } = 60;

    /// <summary>If set, the investor pays this many seconds of all income instead, without boosts, and his popup gives no advice.</summary>
    public double? PlainSeconds { get; init; }

    /// <summary>How much income counts on a young level: that of stations that collect by themselves, and that of the others.</summary>
    public (double Automated, double NotAutomated) EarlyWeights { get; init; } = (1, 1);

    /// <summary>The same on a level that has come further.</summary>
    public (double Automated, double NotAutomated) LateWeights { get; init; } = (1, 1);

    /// <summary>The power to which the managers' multiplier counts in estimates of the income: 1 in full, 0 not at all.</summary>
    public double ManagersScale { get; init; } = 1;

    /// <summary>Whether managers raise the money that quests pay. On the campaign's levels they don't; on those of events they do.</summary>
    public bool IncludeManagersInQuestRewards { get; init; }

    /// <summary>Seconds until the investor comes, each time.</summary>
    public float AppearingStartDelay { get; init; } = 90;

    /// <summary>Seconds that replace <see cref="AppearingStartDelay"/>: the next entry after each offer that was taken. The last entry stays.</summary>
    public IReadOnlyList<float> Cooldowns { get; init; } = [];

    /// <summary>Seconds for which the investor waits to be tapped.</summary>
    public float ShowDuration { get; init; } = 45;

    /// <summary>The player's first offer needs no ad.</summary>
    public bool FirstIsFree { get; init; } = true;
}
