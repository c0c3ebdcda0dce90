using MessagePack;

namespace LiveOps;

/// <summary>What joining an event changed.</summary>
[MessagePackObject]
public sealed class JoinedEventDto
{
    [Key(0)] public int EvtId { get; init; }
    [Key(1)] public int EgrId { get; init; }
    [Key(2)] public DateTime EndDate { get; init; }
    [Key(3)] public DateTime? JoinTime { get; init; }
}
