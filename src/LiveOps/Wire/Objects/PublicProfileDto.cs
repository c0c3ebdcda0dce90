using MessagePack;

namespace LiveOps;

/// <summary>What other players see of a player, compressed.</summary>
[MessagePackObject]
public sealed class PublicProfileDto
{
    [Key(0)] public byte[]? Data { get; init; }
}
