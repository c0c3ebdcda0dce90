using MessagePack;

namespace LiveOps;

/// <summary>What a platform needs at least, and whether it is closed.</summary>
[MessagePackObject]
public sealed record PlatformVersionDetail
{
    [Key(0)] public Version? MinNetworkVersion { get; init; }
    [Key(1)] public Version? MinBuildVersion { get; init; }
    [Key(2)] public int MinBalanceVersion { get; init; }
    [Key(3)] public bool IsTechWorks { get; init; }
    [Key(4)] public string? UpdateUrl { get; init; }
    [Key(5)] public bool IsGameLocked { get; init; }
}
