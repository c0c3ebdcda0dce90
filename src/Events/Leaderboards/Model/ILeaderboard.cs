namespace Events;

/// <summary>What a <see cref="LeaderboardScreen"/> shows.</summary>
public interface ILeaderboard
{
    RaceLook Look { get; }
    IReadOnlyList<LeaderboardPrize> Prizes { get; }

    /// <summary>None as soon as the run is over.</summary>
    TimeSpan? TimeLeft { get; }

    /// <inheritdoc cref="IRace.Pass"/>
    RacePass? Pass => null;

    /// <summary>The place on which the player last saw himself; 0 if he never looked.</summary>
    int SeenPlace { get; set; }

    /// <summary>Null when nobody answers.</summary>
    Task<Standings?> LoadAsync();

    /// <summary>What somebody on the board shows off. Null when nobody answers.</summary>
    Task<EventProfile?> LoadBadgesAsync(Driver driver);

    /// <summary>Opens the window with the event's rules.</summary>
    void ShowRules();
}
