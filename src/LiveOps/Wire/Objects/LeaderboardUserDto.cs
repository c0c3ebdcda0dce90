using MessagePack;

namespace LiveOps;

/// <summary>A row of a leaderboard.</summary>
[MessagePackObject]
public sealed class LeaderboardUserDto
{
    [Key(0)] public int UsrId { get; set; }
    [Key(1)] public string Nick { get; set; }
    [Key(2)] public int Place { get; set; }
    [Key(3)] public double Score { get; set; }
    [Key(4)] public byte[]? PublicProfile { get; set; }

    /// <summary>What a screen attaches for itself; never sent.</summary>
    [IgnoreMember] public object? CustomData { get; set; }

    public PublicProfileDto GetProfile() => new() { Data = PublicProfile };
}
