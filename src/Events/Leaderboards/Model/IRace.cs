using R3;

namespace Events;

/// <summary>An event in which players race for places. Its <see cref="Leaderboard"/> asks it for all that differs from event to event.</summary>
public interface IRace
{
    LiveEvent Event { get; }

    /// <summary>The save key of the runs whose prizes the player hasn't got yet.</summary>
    string EntriesKey { get; }

    /// <summary>The save key that is set once the player has finished a run, for rules that ask about it.</summary>
    string FinishedKey { get; }

    ReadOnlyReactiveProperty<double> Score { get; }

    /// <summary>The prizes of the run that is on, the first place first.</summary>
    IReadOnlyList<LeaderboardPrize> Prizes { get; }

    RaceLook Look { get; }

    /// <summary>The way to the event's pass; null when it has none.</summary>
    RacePass? Pass => null;

    /// <summary>Opens the window with the event's rules.</summary>
    void ShowRules();

    /// <summary>Turns a prize into the rewards that the player gets. Called once, within the step that saves the payment.</summary>
    IReadOnlyList<Reward> Pack(LeaderboardPrize prize) => prize.Rewards;
}
