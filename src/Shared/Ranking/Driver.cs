namespace Shared;

/// <summary>Somebody on a leaderboard.</summary>
public sealed record Driver(int Id, string Name, int Place, double Score, PublicProfile Profile)
{
    public bool IsMe { get; init; }

    /// <summary>A driver whom the game has made up. The board says so.</summary>
    public bool IsComputer => Id < 0;
}
