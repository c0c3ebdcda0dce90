using MessagePack;

namespace LiveOps;

/// <summary>Which balance this is, and what each platform needs for it.</summary>
[MessagePackObject]
public sealed record AppVersionDetail
{
    [Key(0)] public int BalanceVersion { get; init; }
    [Key(1)] public byte[]? BalanceHash { get; init; }
    [Key(2)] public IReadOnlyDictionary<AppPlatform, PlatformVersionDetail>? Platforms { get; init; }
}
