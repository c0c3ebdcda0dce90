using MessagePack;

namespace LiveOps;

/// <summary>An account that the player may take over.</summary>
[MessagePackObject]
public sealed class RestorableUserDto
{
    [Key(0)] public Guid ExternalId { get; init; }
    [Key(1)] public string? Nick { get; init; }
    [Key(2)] public byte[]? PublicProfile { get; set; }

    /// <summary>What a screen attaches for itself; never sent.</summary>
    [IgnoreMember] public object? CustomData { get; set; }
}
