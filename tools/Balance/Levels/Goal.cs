using Game;
using static Game.QuestUniqueType;

namespace Balance;

/// <summary>What a quest asks for.</summary>
/// <param name="Station">The station's place in build order.</param>
/// <param name="Amount">How much is asked for. Money is given in seconds of income.</param>
sealed record Goal(QuestUniqueType Type, int Amount = 1, int Station = 0)
{
    /// <summary>The quest brings this chest instead of money or gems.</summary>
    public RewardId? Chest { get; init; }

    /// <summary>The quest brings this thing instead: something that a lesson begins with.</summary>
    public RewardId? Tool { get; init; }

    /// <summary>The quest only comes when the one before it is collected, and stands out.</summary>
    public bool IsLinked { get; init; }

    public bool IsAboutStation => Type is unlock_spec_building or upgrade_spec_build or add_station_employee;

    /// <summary>
    /// The moment at which the model's player has done it. Null for quests that only count something, as that happens alongside everything else.
    /// </summary>
    public Moment? FindIn(IReadOnlyList<Moment> moments) => Type switch
    {
        unlock_spec_building or upgrade_spec_build => moments.First(moment => moment.Levels[Station] >= Amount),
        add_station_employee => moments.First(moment => moment.Workers[Station] >= Amount),
        upgrade_build_sum => moments.First(moment => moment.Levels.Sum() >= Amount),
        complete_lvl => moments[^1],
        _ => null,
    };
}
