using MessagePack;

namespace LiveOps;

/// <summary>What the rivals of an event see of a player, compressed.</summary>
[MessagePackObject]
public sealed class EventProfileDto
{
    [Key(0)] public int UsrId { get; init; }
    [Key(1)] public byte[]? Data { get; init; }
}
