using MessagePack;

namespace LiveOps;

/// <summary>The leaderboard of one event.</summary>
[MessagePackObject]
public sealed class LeaderboardContainerDto
{
    [Key(0)] public int EvtId { get; init; }
    [Key(1)] public IReadOnlyList<LeaderboardUserDto>? Users { get; init; }
    [Key(2)] public int Place { get; init; }
}
