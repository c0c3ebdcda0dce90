namespace Events;

/// <summary>What a <see cref="LeaderboardScreen"/> shows.</summary>
public interface ILeaderboard
{
    RaceLook Look { get; }
    IReadOnlyList<LeaderboardPrize> Prizes { get; }

    /// <summary>Null as soon as the run is over.</summary>
    TimeSpan? TimeLeft { get; }

    /// <inheritdoc cref="IRace.Pass"/>
    RacePass? Pass => null;

    /// <summary>The player's place when he last looked; 0 if he never did.</summary>
    int SeenPlace { get; set; }

    /// <summary>The ranking; null when the backend doesn't answer.</summary>
    Task<Standings?> LoadAsync();

    /// <summary>What a driver shows in his profile; null when the backend doesn't answer.</summary>
    Task<EventProfile?> LoadBadgesAsync(Driver driver);

    /// <summary>Opens the window with the event's rules.</summary>
    void ShowRules();
}
