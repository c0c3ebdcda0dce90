namespace Shared;

/// <summary>Somebody on a leaderboard.</summary>
public sealed record Driver(int Id, string Name, int Place, double Score, PublicProfile Profile)
{
    public bool IsMe { get; init; }

    /// <summary>Nobody sits behind this wheel, and the board says so.</summary>
    public bool IsComputer => Id < 0;
}
