namespace Game;

/// <summary>How often the investor comes and what he pays.</summary>
public sealed record InvestorSettings
{
    /// <summary>Seconds of income that he pays.</summary>
    public double RewardSeconds { get; init; } = 60;

    /// <summary>If set, he pays so many seconds of all income in place of that, without boosts, and has no advice.</summary>
    public double? PlainSeconds { get; init; }

    /// <summary>What the income counts that needs no tap, and the rest, on a young level and later.</summary>
    public (double Automated, double NotAutomated) EarlyWeights { get; init; } = (1, 1);

    /// <inheritdoc cref="EarlyWeights"/>
    public (double Automated, double NotAutomated) LateWeights { get; init; } = (1, 1);

    /// <summary>The power to which the managers' multiplier counts in estimates of the income: 1 in full, 0 not at all.</summary>
    public double ManagersScale { get; init; } = 1;

    /// <summary>On the campaign's levels, quests pay as if there were no managers; on those of events they count.</summary>
    public bool IncludeManagersInQuestRewards { get; init; }

    /// <summary>Seconds until he comes, each time.</summary>
    public float AppearingStartDelay { get; init; } = 90;

    /// <summary>If there are any, they take its place: the next one after each offer that was taken, and the last for good.</summary>
    public IReadOnlyList<float> Cooldowns { get; init; } = [];

    /// <summary>Seconds that he waits to be tapped.</summary>
    public float ShowDuration { get; init; } = 45;

    /// <summary>The player's first offer needs no ad.</summary>
    public bool FirstIsFree { get; init; } = true;
}
