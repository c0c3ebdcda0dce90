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

/// <summary>Where the game runs, as the rules of the balance name it.</summary>
public enum AppPlatform : short
{
    Editor, Android, Ios, Windows, MacOs,
}

/// <summary>Which balance is loaded, and what it asks of each platform.</summary>
public sealed class AppVersionDetailRepository
{
    public AppVersionDetail? Data { get; internal set; }

    public PlatformVersionDetail? GetPlatform(AppPlatform platform) => Data?.Platforms?.GetValueOrDefault(platform);
}
