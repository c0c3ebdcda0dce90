using MessagePack;

namespace LiveOps;

/// <summary>A login linked to the player.</summary>
[MessagePackObject]
public sealed class UserIdentifierDto
{
    [Key(0)] public LoginType Type { get; init; }
    [Key(1)] public string SocialId { get; init; }
}
