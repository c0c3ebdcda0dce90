using MessagePack;

namespace LiveOps;

/// <summary>One event of the player as the backend keeps it.</summary>
[MessagePackObject]
public sealed class EventStateDto
{
    [Key(0)] public int EvtId { get; set; }
    [Key(1)] public int ScheduleItemId { get; set; }
    [Key(2)] public DateTime EndDate { get; set; }

    /// <summary>The leaderboard group; above 0 once the player joined.</summary>
    [Key(3)] public int EgrId { get; set; }

    [Key(4)] public DateTime StartDate { get; set; }
    [Key(5)] public double Score { get; set; }
    [Key(6)] public DateTime? JoinTime { get; set; }
    [Key(7)] public string SettingsId { get; set; }
    [Key(8)] public DateTime OriginalEndDate { get; set; }

    [IgnoreMember] public bool IsJoined => EgrId > 0;
}
