using R3;

namespace Events;

/// <summary>An event in which players race for places: what it brings to its <see cref="Leaderboard"/>.</summary>
public interface IRace
{
    LiveEvent Event { get; }

    /// <summary>Where the runs are saved that have yet to pay.</summary>
    string EntriesKey { get; }

    /// <summary>Noted when the player has finished a run, for rules that ask whether he ever has.</summary>
    string FinishedKey { get; }

    ReadOnlyReactiveProperty<double> Score { get; }

    /// <summary>Of the running run, the best first.</summary>
    IReadOnlyList<LeaderboardPrize> Prizes { get; }

    RaceLook Look { get; }

    /// <summary>None: the event has no pass.</summary>
    RacePass? Pass => null;

    /// <summary>Opens the window with the event's rules.</summary>
    void ShowRules();

    /// <summary>What the player is given for a prize. Called once, within the step that saves the payment.</summary>
    IReadOnlyList<Reward> Pack(LeaderboardPrize prize) => prize.Rewards;
}
