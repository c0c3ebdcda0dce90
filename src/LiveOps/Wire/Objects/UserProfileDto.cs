using MessagePack;

namespace LiveOps;

/// <summary>A saved game, compressed.</summary>
[MessagePackObject]
public sealed class UserProfileDto
{
    [Key(0)] public byte[]? Data { get; init; }
}
