using MessagePack;

namespace LiveOps;

/// <summary>The account that was taken over.</summary>
[MessagePackObject]
public sealed class RestoredUserDto
{
    [Key(0)] public Guid ExternalId { get; init; }
    [Key(1)] public UserProfileDto? Profile { get; set; }
}
