using MessagePack;

namespace LiveOps;

/// <summary>One run of an event.</summary>
[MessagePackObject]
public sealed record EventScheduleItem
{
    [Key(0)] public DateTime StartDate { get; init; }
    [Key(1)] public DateTime EndDate { get; init; }
    [Key(2)] public bool IsJoinEnabled { get; init; }
    [Key(3)] public bool IsForceStop { get; init; }
}
